import { AssetDict } from "../core/load/AssetDict";
import { AssetLoader } from "../core/load/AssetLoader";
import { prefetch } from "../core/load/prefetch";
import type { TipGroup } from "../core/load/TipGroup";
import { Resources } from "../engine/Resources";

export interface Window {
    show(): void;
    close(): void;
    initilize?(...args: unknown[]): unknown;
    setVisible(visible: boolean): void;
    destroy(): void;
}
interface WindowClass {
    new (...args: unknown[]): Window;
    /** Resources that must be loaded before it can be shown. */
    readonly group?: TipGroup;
}

const files = import.meta.glob<Record<string, WindowClass>>(["../*/**/*Panel.ts", "!../{core,ui,platform,battle,skill,model}/**"]);

/** The window classes loaded so far. */
const classes = new Map<string, WindowClass>();

/** The windows that a screen opens by their names: each made when first wanted and kept until the screen goes. */
export class WindowSet {
    private readonly windows = new Map<string, Window>();
    private readonly loader = new AssetLoader();
    private gone = false;

    /** Preloads the code of windows. */
    static prepare(...names: string[]): void {
        for (const name of names) prefetch(() => loadClass(name));
    }

    /**
     * Opens a window by `initilize` when `args` is given, even if empty, else by `show`; `made`: the constructor's arguments. False when
     * it could not be loaded; await that before closing a window that this one replaces.
     */
    async open(name: string, args: readonly unknown[] | null = null, made: readonly unknown[] = []): Promise<boolean> {
        const window = await this.get(name, made);
        if (!window) return false;
        if (args) window.initilize!(...args);
        else window.show();
        return true;
    }

    /** The window, not yet shown; null when it could not be loaded, the screen is gone, or another window is being loaded. */
    async get(name: string, made: readonly unknown[] = []): Promise<Window | null> {
        const known = this.windows.get(name);
        if (known) return known;
        const type = this.loader.isBusy ? null : (ready(name) ?? (await this.loader.bring(() => load(name))));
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

/** The window's class, or null when anything has to be loaded first. */
function ready(name: string): WindowClass | null {
    const type = classes.get(name);
    return type && (!type.group || AssetDict.isLoaded(type.group)) ? type : null;
}

async function load(name: string): Promise<WindowClass> {
    const type = await loadClass(name);
    if (type.group && !AssetDict.isLoaded(type.group)) await Resources.loadGroup(type.group.name);
    return type;
}

async function loadClass(name: string): Promise<WindowClass> {
    const file = Object.keys(files).find(path => path.endsWith(`/${name}.ts`));
    if (!file) throw new Error(`no window "${name}"`);
    const type = (await files[file]())[name];
    classes.set(name, type);
    return type;
}
