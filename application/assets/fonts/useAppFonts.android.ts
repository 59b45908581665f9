/** On Android the fonts are part of the app itself, and there from its start: see app.config.ts. */
export const useAppFonts = () => true;
