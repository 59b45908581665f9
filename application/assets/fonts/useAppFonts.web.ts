/** In the browser the page itself names the fonts and loads them beside the script: see public/index.html. */
export const useAppFonts = () => true;
