interface Window {
    show(): void;
    initilize?(...args: unknown[]): unknown;
    destroy(): void;
}
type WindowClass = new () => Window;

const files = import.meta.glob<Record<string, WindowClass>>(["../*/**/*Panel.ts", "!../{core,battle,skill,model}/**"]);

/** The windows that a screen opens by their names: each made when first wanted and kept until the screen goes. */
export class WindowSet {
    private readonly windows = new Map<string, Window>();
    private gone = false;

    /** Whether the game has this window. */
    static has(name: string): boolean {
        return fileOf(name) !== undefined;
    }

    /** With arguments, even none, the window is opened by its `initilize`, else by its `show`. */
    async open(name: string, args: readonly unknown[] | null = null): Promise<void> {
        const type = this.windows.has(name) ? null : (await files[fileOf(name)!]())[name];
        if (this.gone) return;
        const window = this.windows.get(name) ?? new type!();
        this.windows.set(name, window);
        if (args) window.initilize!(...args);
        else window.show();
    }

    destroy(): void {
        this.gone = true;
        for (const window of this.windows.values()) window.destroy();
        this.windows.clear();
    }
}

const fileOf = (name: string): string | undefined => Object.keys(files).find(path => path.endsWith(`/${name}.ts`));
