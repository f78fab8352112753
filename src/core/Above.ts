import type { TextID } from "./texts";
/** What the core asks of the storeys above it. `connect` puts the game's answers here; these serve a bare stage. */
export const Above = {
    /** A text of the game by its number. */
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
