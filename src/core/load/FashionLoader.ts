import { persist } from "../../engine/persist";
import { Resources } from "../../engine/Resources";

/** Fetches the look of a costume when somebody wears it. */
export class FashionLoader {
    private skinID = 0;

    constructor(
        private callback: ((skinID: number) => void) | null,
        private readonly owner: unknown = null,
    ) {}

    /** Calls back at once when the skin is loaded; of several overlapping requests only for the last. */
    load(skinID: number): void {
        this.skinID = skinID;
        const group = `fashion${skinID}`;
        Resources.createGroup(group, [`ROLE_SKIN${skinID}_json`, `ROLE_SKIN${skinID}_png`], true);
        if (Resources.isGroupLoaded(group)) this.callback?.call(this.owner, skinID);
        else void this.fetch(group, skinID);
    }

    destroy(): void {
        this.callback = null;
    }

    private async fetch(group: string, skinID: number): Promise<void> {
        const wanted = (): boolean => this.callback !== null && this.skinID === skinID;
        await persist(() => Resources.loadGroup(group), wanted).catch(() => {});
        if (wanted() && Resources.isGroupLoaded(group)) this.callback!.call(this.owner, skinID);
    }
}
