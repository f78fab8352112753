import type { FubenInforVO } from "../../config/campaign/FubenInforVO";
import { UnlockProxy } from "../unlock/UnlockProxy";

/** What a dungeon writes into the save; its id comes first. */
export type FubenRecord = (number | string | null)[];

/** The player's state in one of the dungeons. */
export class FubenVO {
    constructor(readonly baseInfo: FubenInforVO) {}

    get isOpen(): boolean {
        return this.baseInfo.openID <= 0 || UnlockProxy.instance.isOpen(this.baseInfo.openID);
    }

    /** What the hub shows under the dungeon. */
    get status(): string {
        return "";
    }

    startNew(): void {}

    get saveData(): FubenRecord | null {
        return null;
    }

    set loadData(_record: FubenRecord) {}

    dailyRefresh(): void {}
}
