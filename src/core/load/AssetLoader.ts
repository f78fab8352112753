import { type GroupProgress, Resources } from "../../engine/Resources";
import { Above } from "../Above";
import { ConstData } from "../ConstData";
import { LoadPanel } from "./LoadPanel";
import type { TipGroup } from "./TipGroup";

/** Loads a group behind a panel that shows how far it is. */
export class AssetLoader {
    panel: LoadPanel | null = null;
    private group = "";
    private tip = "";
    private errors = 0;
    private autoDestroy = false;
    private callback: (() => void) | null = null;
    private owner: unknown = null;

    load(group: TipGroup, callback: () => void, owner: unknown = null, alpha = 0.75, autoDestroy = false): void {
        this.group = group.name;
        this.callback = callback;
        this.owner = owner;
        this.autoDestroy = autoDestroy;
        this.tip = Above.text(ConstData.isWeb ? 17 : 16);
        this.panel = new LoadPanel(alpha, () => this.start());
        this.panel.show();
        this.panel.onProgress(this.tip, 0, 1);
        Resources.on("complete", this.onComplete, this);
        Resources.on("progress", this.onProgress, this);
        Resources.on("error", this.onError, this);
        this.start();
    }

    destroy(): void {
        Resources.off("complete", this.onComplete, this);
        Resources.off("progress", this.onProgress, this);
        Resources.off("error", this.onError, this);
        this.panel?.destroy();
        this.panel = null;
        this.callback = this.owner = null;
    }

    private start(): void {
        this.errors = 0;
        void Resources.loadGroup(this.group);
    }

    private onProgress({ group, loaded, total }: GroupProgress): void {
        if (group === this.group) this.panel?.onProgress(this.tip, loaded, total);
    }

    private onComplete({ group }: GroupProgress): void {
        if (group !== this.group || !this.callback) return;
        const { callback, owner } = this;
        this.callback = null;
        callback.call(owner);
        if (this.autoDestroy) this.destroy();
    }

    /** Whatever failed, the connection is in doubt; after three times the player decides. */
    private onError(): void {
        if (!this.callback) return;
        if (++this.errors < 3) void Resources.loadGroup(this.group);
        else this.panel?.showFailure();
    }
}
