import type { AttData } from "../../config/AttData";
import { ConfigGame } from "../../config/ConfigGame";
import type { GrailInforVO } from "../../config/goods/GrailInforVO";
import { Lang } from "../../config/Lang";
import { ParseUtils } from "../../config/ParseUtils";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { AttUtils } from "../hero/AttUtils";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { SkillGameVO } from "../hero/SkillGameVO";
import { GrailUtils } from "./GrailUtils";

/** A saved grail: row id, "level&skill level", attributes as "id&value&percent" joined by "|". */
export type GrailRecord = [id: number, levels: string, atts: string];

/** A treasure that one hero can wear. */
export class GrailVO {
    readonly level = new snum();
    readonly skillVO: SkillGameVO;
    attArr: AttData[] = [];
    owner: HeroGameVO | null = null;

    constructor(readonly baseInfo: GrailInforVO) {
        this.skillVO = new SkillGameVO(row("skill", baseInfo.skillID));
        this.skillVO.level.setv(baseInfo.skill_start_lv);
    }

    /** The value of an attribute at a level of the grail. */
    countAtt(att: AttData, level: number): number {
        if (level <= 0) return att.num.v;
        const row = ConfigGame.instance.getGrailLvArg(att.id, att.per);
        return row ? att.num.v * row.getRatio(level) + row.getExtra(level) : att.num.v;
    }

    /** Adds its attributes to the wearer. */
    addAtt(): void {
        if (!this.owner) return;
        for (const att of this.attArr) AttUtils.addAtt(this.owner, att.id, this.countAtt(att, this.level.v), att.isPer);
    }

    getAttData(id: number): AttData | null {
        return this.attArr.find(att => att.id === id) ?? null;
    }

    get splitAttStr(): string {
        return this.attArr.map(att => this.attLine(att)).join("\n");
    }

    /** How well it fits a hero: 0 worn already, 1 level too low, 2 wrong main attribute, 3 fits. */
    countIndex(hero: HeroGameVO): number {
        if (this.owner) return 0;
        if (hero.level.v < this.baseInfo.lvLimit) return 1;
        return this.suits(hero) ? 3 : 2;
    }

    /** Whether it takes heroes of his main attribute. */
    suits(hero: HeroGameVO): boolean {
        const { attLimit } = this.baseInfo;
        return attLimit < 0 || attLimit === hero.roleInfo.mainAtt;
    }

    get skillMaxLv(): number {
        return this.baseInfo.skill_max_lv;
    }

    get isSkillMaxLevel(): boolean {
        return this.skillVO.level.v >= this.skillMaxLv;
    }

    get saveData(): GrailRecord {
        const atts = this.attArr.map(att => [att.id, att.num.v, att.per].join("&"));
        return [this.baseInfo.id, `${this.level.v}&${this.skillVO.level.v}`, atts.join("|")];
    }

    set loadData([, levels, atts]: GrailRecord) {
        const [level, skillLevel] = ArrayUtils.stringToNumArr(levels);
        this.level.setv(level);
        this.skillVO.level.setv(skillLevel);
        this.loadAtt(atts);
    }

    /** Keeps the attributes that the row still offers; when none is left, new ones are rolled. */
    loadAtt(text: string): void {
        this.attArr = [];
        if (!text) return;
        this.attArr = ParseUtils.newAttData(text).filter(att => this.baseInfo.getAttInfo(att.id, att.per));
        if (!this.attArr.length) this.attArr = GrailUtils.newAttList(this.baseInfo.attList);
    }

    private attLine(att: AttData): string {
        const line = `${Lang.ATT_NAME[att.id]}：${AttUtils.format(att.id, att.num.v, undefined, att.isPer)}`;
        if (this.level.v <= 0) return line;
        const more = AttUtils.format(att.id, this.countAtt(att, this.level.v) - att.num.v, undefined, att.isPer);
        return line + TxtUtils.setColor(`(+${more})`, Ink.good);
    }
}
