import type { TextID } from "./texts";
/** Callbacks by which the core reaches the layers above it, set by `connect`; these defaults serve tests and the gallery. */
export const Above = {
    /** The text with this id. */
    text: (_id: TextID): string => "",
    loadingTip: (): string => "",

    volMusic: (): number => 50,
    volAudio: (): number => 75,

    /** Sends the player's state; false when the server refused it. */
    saveStore: async (): Promise<boolean> => true,
    askServerTime: (): void => {},
    /** Saves everything and reloads the page if the server has a newer game by now; false when it stays. */
    renewPage: async (): Promise<boolean> => false,

    showDialog: (_data: unknown): void => {},
    startGuide: (_data: unknown): void => {},
    endGuide: (): void => {},
    showSecrets: (): void => {},
    endSecrets: (): void => {},
};
