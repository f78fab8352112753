import { AssetLoader } from "../core/load/AssetLoader";
import { prefetch } from "../core/load/prefetch";

export interface Window {
    show(): void;
    close(): void;
    initilize?(...args: unknown[]): unknown;
    setVisible(visible: boolean): void;
    destroy(): void;
}
type WindowClass = new (...args: unknown[]) => Window;

const files = import.meta.glob<Record<string, WindowClass>>(["../*/**/*Panel.ts", "!../{core,ui,platform,battle,skill,model}/**"]);

/** The windows whose code is there. */
const classes = new Map<string, WindowClass>();

/** The windows that a screen opens by their names: each made when first wanted and kept until the screen goes. */
export class WindowSet {
    private readonly windows = new Map<string, Window>();
    private readonly loader = new AssetLoader();
    private gone = false;

    /** Fetches the code of windows before the player opens them. */
    static prepare(...names: string[]): void {
        for (const name of names) prefetch(() => loadClass(name));
    }

    /** With arguments, even none, the window is opened by its `initilize`, else by its `show`; `made` is what it is made with. */
    async open(name: string, args: readonly unknown[] | null = null, made: readonly unknown[] = []): Promise<void> {
        const window = await this.get(name, made);
        if (!window) return;
        if (args) window.initilize!(...args);
        else window.show();
    }

    /** The window, not yet shown; null when it did not come, the screen has gone or another window is on its way. */
    async get(name: string, made: readonly unknown[] = []): Promise<Window | null> {
        const known = this.windows.get(name);
        if (known) return known;
        const type = this.loader.isBusy ? null : (classes.get(name) ?? (await this.loader.bring(() => loadClass(name))));
        if (!type || this.gone) return null;
        const window = new type(...made);
        this.windows.set(name, window);
        return window;
    }

    hide(name: string): void {
        this.windows.get(name)?.setVisible(false);
    }

    destroy(): void {
        this.gone = true;
        this.loader.destroy();
        for (const window of this.windows.values()) window.destroy();
        this.windows.clear();
    }
}

async function loadClass(name: string): Promise<WindowClass> {
    const file = Object.keys(files).find(path => path.endsWith(`/${name}.ts`));
    if (!file) throw new Error(`no window "${name}"`);
    const type = (await files[file]())[name];
    classes.set(name, type);
    return type;
}
