/*
 * Keeps one status per costume row and turns owned costumes into hero bonuses. The worn state is a
 * status too, so wearing a costume never ends its ownership.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { SaveMark } from "../../core/scene/SaveMark";
import { AttUtils } from "../hero/AttUtils";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { readRecords, writeValues } from "../records";
import { FashionVO } from "./FashionVO";

/** A lord's costumes for his heroes. */
export class Fashion_Data_Handler {
    readonly list: FashionVO[] = ConfigGame.instance.dict.fashion.map(row => new FashionVO(row));

    addAtt(hero: HeroGameVO): void {
        // Worn costumes are owned as well, so statuses 1 and 2 both give the bonus, and several
        // costumes of one hero add up.
        for (const fashion of this.getList(hero.roleInfo.id))
            if (fashion.isOpen) for (const att of fashion.baseInfo.attArr) AttUtils.addAtt(hero, att.id, att.num.v, att.isPer);
    }

    /** Changes a hero's costume; null takes it off. */
    wear(heroID: number, chosen: FashionVO | null): void {
        // Back to 1, not 0, as the hero still owns it. Doing this first leaves at most one costume
        // worn.
        for (const fashion of this.getList(heroID)) if (fashion.isActive) fashion.status.setv(1);
        // A costume that isn't owned is ignored, but the old one is off by then.
        if (chosen?.isOpen) chosen.status.setv(2);
        SaveMark.instance.willSave = true;
    }

    getActiveVO(heroID: number): FashionVO | null {
        return this.list.find(fashion => fashion.isActive && fashion.baseInfo.heroID === heroID) ?? null;
    }

    getList(heroID: number): FashionVO[] {
        return this.list.filter(fashion => fashion.baseInfo.heroID === heroID);
    }

    isExist(heroID: number): boolean {
        return this.list.some(fashion => fashion.baseInfo.heroID === heroID);
    }

    getVO(id: number): FashionVO | null {
        return this.list.find(fashion => fashion.baseInfo.id === id) ?? null;
    }

    get saveData(): string {
        return writeValues(this.list, "status");
    }

    set loadData(text: string | null | undefined) {
        // Ids without a costume row are skipped.
        for (const [id, status] of readRecords(text)) this.getVO(id)?.status.setv(status);
    }
}
