import { ConfigGame } from "../../config/ConfigGame";
import { snum } from "../../core/snum";
import { AttUtils } from "../hero/AttUtils";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { ViscusData } from "./ViscusData";

/** A hero's inner training, stage by stage. */
export class Viscus_Data_Handler {
    /** The stage that was reached, 0 for none. */
    readonly level = new snum();
    readonly list: ViscusData[];

    constructor(private readonly hero: HeroGameVO) {
        this.list = ConfigGame.instance.dict.hero_viscus
            .filter(row => row.main === hero.roleInfo.mainAtt)
            .sort((a, b) => a.needLevel - b.needLevel)
            .map((row, i) => new ViscusData(row, i + 1));
    }

    /** Adds every stage reached so far, always flat. */
    addAtt(): void {
        for (const { baseInfo } of this.list.slice(0, this.level.v))
            AttUtils.addAtt(this.hero, baseInfo.attData.id, baseInfo.attData.num.v, false);
    }

    getVO(id: number): ViscusData | null {
        return this.list.find(stage => stage.baseInfo.id === id) ?? null;
    }
}
