import { type GroupProgress, Resources } from "../../engine/Resources";
import { later } from "../../engine/Tween";
import { Above } from "../Above";
import { ConstData } from "../ConstData";
import { CoreText } from "../CoreText";
import { Layers } from "../Layers";
import { LoadPanel } from "./LoadPanel";
import type { TipGroup } from "./TipGroup";

/** Milliseconds until the player sees that his touch was heard. */
const MOMENT = 300;
/** Milliseconds without news after which he is asked what to do. */
const PATIENCE = 25_000;
/** Milliseconds before the second and the third try. */
const PAUSES = [500, 1500];

/**
 * Brings what a touch has asked for; until it is there, no other touch counts. What fails is asked for again, first by itself, then by a
 * button that has the way back beside it.
 */
export class AssetLoader {
    private static readonly running = new Set<AssetLoader>();

    panel: LoadPanel | null = null;
    private readonly groups = new Map<string, GroupProgress>();
    private finish: ((brought: unknown) => void) | null = null;
    /** Shows the panel, and later asks. */
    private patience: { stop(): void } | null = null;
    /** How often the player has asked. */
    private round = 0;

    /** The player goes elsewhere: nobody waits for anything any more. */
    static endAll(): void {
        for (const loader of [...AssetLoader.running]) loader.destroy();
    }

    /** The player waits for something. */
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

    /** Null when the player goes elsewhere or turns back; where nothing is left behind him he cannot. */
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
        this.patience = later(MOMENT, () => {
            this.showPanel();
            this.expectNews();
        });
        insist(fetch).then(
            brought => {
                if (finish === this.finish) this.end(brought);
            },
            () => {
                if (finish === this.finish && round === this.round) void this.ask();
            },
        );
    }

    private expectNews(): void {
        this.patience?.stop();
        this.patience = later(PATIENCE, () => void this.ask());
    }

    private onProgress(progress: GroupProgress): void {
        this.groups.set(progress.group, progress);
        if (!this.panel!.isOpen) return;
        this.showProgress();
        this.expectNews();
    }

    /** Most waits are over before it is needed, so it is built only now. */
    private showPanel(): void {
        this.panel!.show();
        this.showProgress();
    }

    private showProgress(): void {
        const sum = (part: "loaded" | "total"): number => [...this.groups.values()].reduce((all, group) => all + group[part], 0);
        const tip = Above.text(ConstData.isWeb ? CoreText.LOADING_WEB : CoreText.LOADING_APP);
        this.panel!.onProgress(tip, sum("loaded"), Math.max(1, sum("total")));
    }

    /** A page that is older than the game on the server would wait in vain: it reloads. */
    private async ask(): Promise<void> {
        const { finish } = this;
        this.patience?.stop();
        if ((await Above.renewPage()) || finish !== this.finish) return;
        this.showPanel();
        this.panel!.showFailure();
        Layers.setLock(false, this);
    }

    private end(brought: unknown): void {
        const { finish } = this;
        this.finish = null;
        this.patience?.stop();
        AssetLoader.running.delete(this);
        Resources.off("progress", this.onProgress, this);
        Layers.setLock(false, this);
        finish?.(brought);
    }
}

/** Fails only when the third try does. */
async function insist<T>(fetch: () => Promise<T>): Promise<T> {
    for (const pause of PAUSES) {
        try {
            return await fetch();
        } catch (error) {
            console.warn(error instanceof Error ? error.message : error);
            await new Promise<void>(go => later(pause, go));
        }
    }
    return fetch();
}
