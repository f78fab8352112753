export interface Window {
    show(): void;
    close(): void;
    initilize?(...args: unknown[]): unknown;
    setVisible(visible: boolean): void;
    destroy(): void;
}
type WindowClass = new (...args: unknown[]) => Window;

const files = import.meta.glob<Record<string, WindowClass>>(["../*/**/*Panel.ts", "!../{core,ui,platform,battle,skill,model}/**"]);

/** The windows that a screen opens by their names: each made when first wanted and kept until the screen goes. */
export class WindowSet {
    private readonly windows = new Map<string, Window>();
    private gone = false;

    /** With arguments, even none, the window is opened by its `initilize`, else by its `show`; `made` is what it is made with. */
    async open(name: string, args: readonly unknown[] | null = null, made: readonly unknown[] = []): Promise<void> {
        const window = await this.get(name, made);
        if (!window) return;
        if (args) window.initilize!(...args);
        else window.show();
    }

    /** The window, not yet shown; null when the screen went meanwhile. */
    async get(name: string, made: readonly unknown[] = []): Promise<Window | null> {
        const type = this.windows.has(name) ? null : (await files[fileOf(name)]())[name];
        if (this.gone) return null;
        const window = this.windows.get(name) ?? new type!(...made);
        this.windows.set(name, window);
        return window;
    }

    hide(name: string): void {
        this.windows.get(name)?.setVisible(false);
    }

    destroy(): void {
        this.gone = true;
        for (const window of this.windows.values()) window.destroy();
        this.windows.clear();
    }
}

function fileOf(name: string): string {
    const file = Object.keys(files).find(path => path.endsWith(`/${name}.ts`));
    if (!file) throw new Error(`no window "${name}"`);
    return file;
}
