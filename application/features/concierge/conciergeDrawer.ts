/** The one drawer with the desk's contacts, above all screens: any of them opens it. */
export const conciergeDrawer: { current: { open: () => void; close: () => void } | null } = { current: null };
