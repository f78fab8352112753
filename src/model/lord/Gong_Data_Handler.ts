/*
 * Holds the level of each guild skill and gives heroes the bonus of those that match their main
 * attribute. It doesn't check guild membership itself.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { AttUtils } from "../hero/AttUtils";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { readRecords, writeValues } from "../records";
import { UnionAttVO } from "./UnionAttVO";

/** A lord's guild skills. */
export class Gong_Data_Handler {
    /**
     * Sorts a copy, as sorting in place would reorder the shared config table.
     */
    readonly list: UnionAttVO[] = [...ConfigGame.instance.dict.union_att]
        .sort((a, b) => a.needLv - b.needLv)
        .map(row => new UnionAttVO(row));

    addAtt(hero: HeroGameVO): void {
        for (const { baseInfo, curAttData } of this.list)
            if (curAttData && baseInfo.mainAtt === hero.roleInfo.mainAtt)
                AttUtils.addAtt(hero, curAttData.id, curAttData.num.v, curAttData.isPer);
    }

    getVO(id: number): UnionAttVO | null {
        return this.list.find(skill => skill.baseInfo.id === id) ?? null;
    }

    get saveData(): string | null {
        // An empty text is saved as null, which the loader accepts as well.
        return writeValues(this.list, "level") || null;
    }

    set loadData(text: string | null | undefined) {
        for (const [id, level] of readRecords(text)) this.getVO(id)?.level.setv(level);
    }
}
