/** A moment before a read is made once more. */
export const pause = () => new Promise((done) => setTimeout(done, 1000));
