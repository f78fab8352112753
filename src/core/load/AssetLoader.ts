import { Missing, persist } from "../../engine/persist";
import { type GroupProgress, Resources } from "../../engine/Resources";
import { later } from "../../engine/Tween";
import { Above } from "../Above";
import { ConstData } from "../ConstData";
import { CoreText } from "../CoreText";
import { Layers } from "../Layers";
import { LoadPanel } from "./LoadPanel";
import type { TipGroup } from "./TipGroup";

/** Milliseconds before the loading panel shows. */
const PANEL_DELAY = 300;
/** Milliseconds without progress before the player is offered to retry. */
const TIMEOUT = 25_000;
/** Failed attempts before the same. */
const ATTEMPTS = 3;

/**
 * Loads what a tap needs, with touches locked until then. Failed requests are retried automatically; after a while the loading panel also
 * offers to retry at once or to go back.
 */
export class AssetLoader {
    private static readonly running = new Set<AssetLoader>();

    panel: LoadPanel | null = null;
    private readonly groups = new Map<string, GroupProgress>();
    private finish: ((brought: unknown) => void) | null = null;
    /** The running timeout, which shows the panel and later offers to retry. */
    private timeout: { stop(): void } | null = null;
    /** How often the player has retried. */
    private round = 0;

    /** Cancels all loaders, as the scene changes. */
    static endAll(): void {
        for (const loader of [...AssetLoader.running]) loader.destroy();
    }

    /** Whether the player is waiting for any loader. */
    static get isAwaited(): boolean {
        return AssetLoader.running.size > 0;
    }

    get isBusy(): boolean {
        return this.finish !== null;
    }

    /** Without `autoDestroy` the panel stays until the loader is destroyed. */
    load(group: TipGroup, callback: () => void, owner: unknown = null, alpha = 0.75, autoDestroy = false): void {
        void this.wait(() => Resources.loadGroup(group.name).then(() => true), alpha, autoDestroy).then(loaded => {
            if (loaded) callback.call(owner);
            if (loaded && autoDestroy) this.destroy();
        });
    }

    /** Null when the scene changes or the player goes back; without `canLeave` there is no button for that. */
    async bring<T>(fetch: () => Promise<T>, alpha = 0.5, canLeave = true): Promise<T | null> {
        const brought = await this.wait(fetch, alpha, canLeave);
        if (brought !== null) this.destroy();
        return brought;
    }

    destroy(): void {
        this.end(null);
        this.panel?.destroy();
        this.panel = null;
    }

    private wait<T>(fetch: () => Promise<T>, alpha: number, canLeave: boolean): Promise<T | null> {
        this.destroy();
        AssetLoader.running.add(this);
        this.panel = new LoadPanel(alpha, () => this.start(fetch), canLeave ? () => this.destroy() : null);
        this.groups.clear();
        Resources.on("progress", this.onProgress, this);
        return new Promise(done => {
            this.finish = done as (brought: unknown) => void;
            this.start(fetch);
        });
    }

    private start(fetch: () => Promise<unknown>): void {
        const { finish } = this;
        const round = ++this.round;
        Layers.setLock(true, this);
        this.panel!.setVisible(false);
        // late progress has started it again
        this.timeout?.stop();
        this.timeout = later(PANEL_DELAY, () => {
            this.showPanel();
            this.restartTimeout();
        });
        let failures = 0;
        const attempt = (): Promise<unknown> =>
            fetch().catch(error => {
                console.warn(error instanceof Error ? error.message : error);
                if ((error instanceof Missing || ++failures === ATTEMPTS) && isCurrent()) void this.ask();
                throw error;
            });
        const isCurrent = (): boolean => finish === this.finish && round === this.round;
        // goes on while the player is asked, so that he need not answer when the connection is back
        persist(attempt, isCurrent).then(
            brought => {
                if (brought !== null && finish === this.finish) this.end(brought);
            },
            () => {},
        );
    }

    private restartTimeout(): void {
        this.timeout?.stop();
        this.timeout = later(TIMEOUT, () => void this.ask());
    }

    private onProgress(progress: GroupProgress): void {
        this.groups.set(progress.group, progress);
        if (!this.panel!.isOpen) return;
        this.showProgress();
        this.restartTimeout();
    }

    /** Built only now, as most loads end before the panel is needed. */
    private showPanel(): void {
        this.panel!.show();
        this.showProgress();
    }

    private showProgress(): void {
        const sum = (part: "loaded" | "total"): number => [...this.groups.values()].reduce((all, group) => all + group[part], 0);
        const tip = Above.text(ConstData.isWeb ? CoreText.LOADING_WEB : CoreText.LOADING_APP);
        this.panel!.onProgress(tip, sum("loaded"), Math.max(1, sum("total")));
    }

    /** The server may have a new build without the requested files: then the page reloads. */
    private async ask(): Promise<void> {
        const { finish } = this;
        this.timeout?.stop();
        if ((await Above.renewPage()) || finish !== this.finish) return;
        this.showPanel();
        this.panel!.showFailure();
        Layers.setLock(false, this);
    }

    private end(brought: unknown): void {
        const { finish } = this;
        this.finish = null;
        this.timeout?.stop();
        AssetLoader.running.delete(this);
        Resources.off("progress", this.onProgress, this);
        Layers.setLock(false, this);
        finish?.(brought);
    }
}
