import type { ActivityInforVO } from "./ActivityInforVO";

/** The player's state in one dated activity. */
export class ActiveTimeHandler {
    constructor(readonly baseInfo: ActivityInforVO) {}

    set loadData(_section: string) {}

    get saveData(): string | null {
        return null;
    }
}
