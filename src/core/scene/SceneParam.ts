/** What a scene does first. */
export const SceneParam = {
    SHOW_DIALOG: "SHOW_DIALOG",
    GUIDE: "GUIDE",
    SHOW_MODULE: "SHOW_MODULE",
} as const;

export interface SceneStart<T = unknown> {
    type: keyof typeof SceneParam;
    data: T;
}
