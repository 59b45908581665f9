/** A moment before something that got lost is asked for once more. */
export const pause = () => new Promise((done) => setTimeout(done, 1000));
