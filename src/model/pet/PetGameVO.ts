/*
 * Holds the saved progress of one pet and derives its battle attributes and rating from it. Cells
 * such as level, growth and flairs are stored, while the attributes and `br` are results of
 * `updateAtt`. Setting a cell does not recompute them, so code that changes level, growth, flairs,
 * souls or latents has to call `updateAtt` afterwards; `addExp` and `loadData` do so themselves.
 * Saving and loading go by position in the record, so both sides must keep the same order.
 */
import { CommonText } from "../../config/CommonText";
import { ConfigGame } from "../../config/ConfigGame";
import { DefineData } from "../../config/DefineData";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import type { Pet } from "../../config/ids/Pet";
import { Lang } from "../../config/Lang";
import type { PetInforVO } from "../../config/pet/PetInforVO";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { NeedVO } from "../good/NeedVO";
import { BattleAtts } from "../hero/BattleAtts";
import { gainExp } from "../hero/gainExp";
import { SkillGameVO } from "../hero/SkillGameVO";
import { LordProxy } from "../lord/LordProxy";
import { ModelText } from "../ModelText";
import { readRecords, writeValues } from "../records";
import { PetLatentVO } from "./PetLatentVO";
import { PetProxy } from "./PetProxy";
import { PetSoulVO } from "./PetSoulVO";
import { PetUtils } from "./PetUtils";

/**
 * A saved pet: [id, quality, nature, level, star, experience, status, growth, four flairs, skill level, talents, latents, souls, altar,
 * variant, lock, washes]; the last four may be missing.
 */
export type PetRecord = (number | string | null)[];

/** A pet of the lord, which fights beside the heroes. */
export class PetGameVO extends BattleAtts {
    readonly roleInfo: RoleInforVO;
    readonly petInfo: PetInforVO;
    readonly skillVO: SkillGameVO;
    talentArr: SkillGameVO[] = [];
    /**
     * The five places exist from the start; a place counts as open once its `curID` is above 0.
     */
    readonly latentArr: PetLatentVO[] = [0, 1, 2, 3, 4].map(index => new PetLatentVO(index));
    readonly soulArr: PetSoulVO[];

    readonly quality = new snum();
    readonly nature = new snum();
    readonly level = new snum(1);
    /** Stars, which raise the maximum level. */
    readonly star = new snum();
    readonly curExp = new snum();
    /** 1 while it goes to battle. */
    readonly status = new snum();
    /** The altar it lies on, 0 for none. */
    readonly altar = new snum();
    readonly isVar = new snum();
    /**
     * Works as a percentage of the level: 120 makes level 10 count as 12 in `setBase`.
     */
    readonly grow = new snum();
    /** 1 = not to be set free. */
    lock = 0;
    /** Growth rerolls since the last guaranteed one. */
    readonly resetNum = new snum();

    /**
     * `PetUtils` and `washFlairs` draw flairs from 100 to 1000. In `setBase` 500 is neutral and
     * 1000 doubles the base value.
     */
    readonly flair_hp = new snum();
    readonly flair_attack = new snum();
    readonly flair_phy = new snum();
    readonly flair_mag = new snum();

    /**
     * Derived by `countBR` and not saved; it is as old as the last `updateAtt`.
     */
    readonly br = new snum();

    /**
     * The rows and souls must be in place before `updateAtt` reads them. Flairs and growth are
     * still 0 here, so the four growing values start at 0 until the pet is filled and updated
     * again.
     */
    constructor(id: Pet) {
        super();
        this.roleInfo = row("role", id);
        this.petInfo = row("pet", id);
        this.skillVO = new SkillGameVO(row("skill", this.petInfo.skillID));
        this.soulArr = this.petInfo.soulList.map(soul => new PetSoulVO(row("pet_soul", soul.v)));
        this.updateAtt();
    }

    /** True when a level was gained. At the cap whole levels of surplus experience are dropped. */
    addExp(amount: number): boolean {
        // The cap is the lower of the star limit and the lord's level, passed as a function that
        // reads the current level whenever it is called.
        if (!gainExp(this, amount, () => this.isMaxLevel || this.isLordLevel)) return false;
        this.updateAtt();
        return true;
    }

    /** Recomputes attributes and rating. */
    updateAtt(): void {
        // The order matters: old percentages are cleared, base values set, soul and latent bonuses
        // added, percentages applied, and the rating comes last because it reads the finished
        // values.
        this.clearPercents();
        this.setBase();

        for (const soul of this.soulArr) if (soul.level.v > 0) PetUtils.addAtt(this, soul.baseInfo.attID, soul.curValue, false);
        for (const { info, curValue } of this.openLatents) PetUtils.addAtt(this, info.attID, curValue.v, info.isPer);

        this.addPercents();
        this.countBR();
    }

    get totalExp(): number {
        // The need of the current level alone, not the sum of all levels: 9200 at level 10, and
        // 250000 at level 50, where the second formula begins.
        return PetUtils.countExp(this.level.v);
    }

    get isLordLevel(): boolean {
        return this.level.v >= LordProxy.instance.vo.level.v;
    }

    get isMaxLevel(): boolean {
        // The star number is the index into the table, so each reachable star needs an entry
        // there.
        return this.level.v >= DefineData.PET_MAX_LEVEL[this.star.v].v;
    }

    /** Rerolling is paid per latent; at least one. */
    get openLatentNum(): number {
        return Math.max(1, this.openLatents.length);
    }

    /** The cost of rerolling all open latents. */
    get latentNeeds(): NeedVO[] {
        // An amount of 5 with three open latents becomes 15; with none open it stays 5.
        return this.petInfo.latentNeeds.map(({ id, amount }) => new NeedVO(id, amount * this.openLatentNum));
    }

    get talentStr(): string {
        if (!this.talentArr.length) return Lang.load(CommonText.NO_TALENT);
        return this.talentArr.map(talent => `${TxtUtils.setColor(`《${talent.baseInfo.name}》`, Ink.accent)}${talent.des}`).join("\n");
    }

    get latentStr(): string {
        return this.latentArr
            .map(latent => (latent.isOpen ? latent.attStr : TxtUtils.setColor(Lang.load(ModelText.LATENT_CLOSED), Ink.accent)))
            .join("\n");
    }

    getLatent(index: number): PetLatentVO {
        return this.latentArr[index];
    }

    getSoul(id: number): PetSoulVO | null {
        return this.soulArr.find(soul => soul.baseInfo.id === id) ?? null;
    }

    get saveData(): PetRecord {
        // Position 0 is the id, 1 to 12 are `progress`, 13 to 15 the three texts and 16 to 19 the
        // plain numbers. `loadData` reads the same positions.
        return [
            this.roleInfo.id,
            ...ArrayUtils.snumToNumArr(this.progress),
            this.saveTalent,
            this.saveLatent,
            this.saveSoul,
            this.altar.v,
            this.isVar.v,
            this.lock,
            this.resetNum.v,
        ];
    }

    set loadData(record: PetRecord) {
        this.progress.forEach((cell, i) => {
            cell.setv(Number(record[i + 1]));
        });
        // Assigning to these three runs their setters, which parse the texts.
        [this.loadTalent, this.loadLatent, this.loadSoul] = record.slice(13, 16) as (string | null)[];
        // Entries missing from a shorter record come out as undefined, and the `|| 0` below turns
        // them into 0.
        const [altar, isVar, lock, resetNum] = record.slice(16).map(Number);
        this.altar.setv(altar || 0);
        this.isVar.setv(isVar || 0);
        this.lock = lock || 0;
        this.resetNum.setv(resetNum || 0);
        this.updateAtt();
    }

    get saveTalent(): string | null {
        return this.talentArr.map(talent => `${talent.baseInfo.id}&${talent.level.v}`).join("|") || null;
    }

    set loadTalent(text: string | null) {
        // Emptied first because the loop appends. A talent whose skill is unknown is left out.
        this.talentArr = [];
        for (const [id, level] of readRecords(text)) {
            const row = ConfigGame.instance.getSkillInfo(id);
            if (!row) continue;
            const talent = new SkillGameVO(row);
            talent.level.setv(level);
            this.talentArr.push(talent);
        }
    }

    get saveLatent(): string | null {
        return this.openLatents.map(latent => `${latent.index}&${latent.curID.v}&${latent.curValue.v}`).join("|") || null;
    }

    set loadLatent(text: string | null) {
        for (const [index, id, value] of readRecords(text)) {
            const latent = this.getLatent(index);
            // Skips a place outside the five and an id without a row, so that place stays closed
            // on a new pet. Places not named in the text are left as they are.
            if (!latent || !PetProxy.instance.getLatentInfo(id)) continue;
            latent.curID.setv(id);
            latent.curValue.setv(value);
        }
    }

    get saveSoul(): string | null {
        return writeValues(this.soulArr, "level") || null;
    }

    set loadSoul(text: string | null) {
        for (const [id, level] of readRecords(text)) this.getSoul(id)?.level.setv(level);
    }

    get openLatents(): PetLatentVO[] {
        return this.latentArr.filter(latent => latent.isOpen);
    }

    /** The first saved values, in this order. */
    private get progress(): snum[] {
        const { quality, nature, level, star, curExp, status, grow, flair_hp, flair_attack, flair_phy, flair_mag, skillVO } = this;
        // The order is the save format. A cell inserted or moved here shifts the meaning of
        // existing records, and the positions 13 and 16 in `loadData` depend on there being
        // twelve.
        return [quality, nature, level, star, curExp, status, grow, flair_hp, flair_attack, flair_phy, flair_mag, skillVO.level];
    }

    /** The values of the kind; the first four grow with level, flair and growth. */
    private setBase(): void {
        const flairs = [this.flair_hp, this.flair_attack, this.flair_phy, this.flair_mag];
        // At level 10 with growth 120 this is 12. A base of 30 with a flair of 500 then gives 30 *
        // 1 * 12 = 360.
        const growth = this.level.v * this.grow.v * 0.01;
        this.setBases(index => {
            const base = this.petInfo.attList[index].v;
            return index < 4 ? base * flairs[index].v * 0.002 * growth : base;
        });
    }

    private countBR(): void {
        const chances = this.miss.v + this.crit_phy.v + this.crit_mag.v + this.reduce_phy.v + this.reduce_mag.v;
        const sum =
            0.5 * this.hp.v +
            15 * this.attack.v +
            5 * (this.defend_phy.v + this.defend_mag.v) +
            50 * chances +
            200 * (this.bei_phy.v + this.bei_mag.v) +
            10 * this.rof.v;
        // Rounded up once, after summing. With 1000 health, 100 attack, 50 in each defence and 0
        // elsewhere: 500 + 1500 + 500 = 2500.
        this.br.setv(Math.ceil(sum));
    }
}
