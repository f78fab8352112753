import { type GroupProgress, Resources } from "../../engine/Resources";

/** Fetches the look of a costume when somebody wears it. */
export class FashionLoader {
    private skinID = 0;
    private errors = 0;
    private listening = false;

    constructor(
        private callback: ((skinID: number) => void) | null,
        private readonly owner: unknown = null,
    ) {}

    load(skinID: number): void {
        this.skinID = skinID;
        this.errors = 0;
        Resources.createGroup(this.group, [`ROLE_SKIN${skinID}_json`, `ROLE_SKIN${skinID}_png`], true);
        if (Resources.isGroupLoaded(this.group)) return void this.callback?.call(this.owner, skinID);
        if (!this.listening) {
            this.listening = true;
            Resources.on("complete", this.onComplete, this);
            Resources.on("error", this.onError, this);
        }
        void Resources.loadGroup(this.group);
    }

    destroy(): void {
        Resources.off("complete", this.onComplete, this);
        Resources.off("error", this.onError, this);
        this.callback = null;
    }

    private get group(): string {
        return `fashion${this.skinID}`;
    }

    private onComplete({ group }: GroupProgress): void {
        if (group === this.group) this.callback?.call(this.owner, this.skinID);
    }

    private onError({ group }: GroupProgress): void {
        if (++this.errors < 3) void Resources.loadGroup(group);
    }
}
