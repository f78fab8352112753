import type { Duel_Box_Infor_VO } from "../../config/union/Duel_Box_Infor_VO";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { MarkProxy } from "../mark/MarkProxy";
import type { MarkVO } from "../mark/MarkVO";
import { DuelBoxVO } from "./DuelBoxVO";

const WINS = 30;

/** The chests for duels won today. */
export class DuelBoxProxy implements Holder {
    static get instance(): DuelBoxProxy {
        return single(DuelBoxProxy);
    }

    list: DuelBoxVO[] = [];

    constructor() {
        once(DuelBoxProxy);
    }

    set configs(rows: Duel_Box_Infor_VO[]) {
        this.list = rows.map(row => new DuelBoxVO(row));
    }

    startNew(): void {
        for (const box of this.list) box.status.setv(0);
    }

    set loadData(section: string | null | undefined) {
        this.startNew();
        for (const id of section ? ArrayUtils.stringToNumArr(section) : []) this.getVO(id)?.status.setv(1);
    }

    get saveData(): string {
        return this.list
            .filter(box => box.hasGet)
            .map(box => box.baseInfo.id)
            .join("&");
    }

    dailyRefresh(): void {
        this.startNew();
    }

    getVO(id: number): DuelBoxVO | null {
        return this.list.find(box => box.baseInfo.id === id) ?? null;
    }

    get markWin(): MarkVO {
        return MarkProxy.instance.getVO(WINS)!;
    }

    get canGet(): boolean {
        return this.list.some(box => !box.hasGet && box.canGet);
    }

    get isAllGet(): boolean {
        return this.list.every(box => box.hasGet);
    }

    get maxWinNum(): number {
        return this.list[this.list.length - 1].baseInfo.id;
    }
}
