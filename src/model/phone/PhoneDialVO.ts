/*
 * Keeps a DialVO for each phone_dial row and saves the call counts as text. Loading touches only
 * the ids in that text, so startNew has to zero the counts first.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { PhoneNumber } from "../../config/ids/App";
import { readRecords } from "../records";
import { DialVO } from "./DialVO";
import { PhoneVO } from "./PhoneVO";

/** The dialler. */
export class PhoneDialVO extends PhoneVO {
    private readonly _list = ConfigGame.instance.dict.phone_dial.map(row => new DialVO(row));

    /**
     * A numeric tel is compared as a number, so "0110" finds 110; a text tel must match exactly.
     */
    getTel(tel: string): DialVO | null {
        return this._list.find(({ baseInfo }) => baseInfo.tel === (typeof baseInfo.tel === "number" ? Number(tel) : tel)) ?? null;
    }

    getVO(id: PhoneNumber): DialVO | null {
        return this._list.find(dial => dial.baseInfo.id === id) ?? null;
    }

    override startNew(): void {
        for (const dial of this._list) dial.status.setv(0);
    }

    override set loadData(text: string) {
        for (const [id, status] of readRecords(text)) this.getVO(id)?.status.setv(status);
    }

    /**
     * Repeatable numbers are left out, as their count blocks nothing.
     */
    override get saveData(): string {
        return this._list
            .filter(dial => !dial.baseInfo.canRepeat)
            .map(({ baseInfo, status }) => `${baseInfo.id}&${status.v}`)
            .join("|");
    }
}
