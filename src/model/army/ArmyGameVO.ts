import { ConfigGame } from "../../config/ConfigGame";
import type { ArmyInforVO } from "../../config/hero/ArmyInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { snum } from "../../core/snum";
import type { ArmyAtts } from "../hero/AttUtils";
import { addPercent } from "../hero/addPercent";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { readRecords } from "../records";
import { TrainVO } from "./TrainVO";

/** A hero's soldiers: they grow with his level and by the training that his points buy. */
export class ArmyGameVO implements ArmyAtts {
    readonly hp = new snum();
    readonly attack = new snum();
    readonly defend_phy = new snum();
    readonly defend_mag = new snum();
    readonly miss = new snum();
    readonly bei_phy = new snum();
    readonly bei_mag = new snum();
    readonly crit_phy = new snum();
    readonly crit_mag = new snum();
    readonly reduce_phy = new snum();
    readonly reduce_mag = new snum();
    readonly speed = new snum();
    readonly rof = new snum();

    readonly per_hp = new snum();
    readonly per_atk = new snum();
    readonly per_phy = new snum();
    readonly per_mag = new snum();

    readonly baseInfo: RoleInforVO;
    readonly armyInfo: ArmyInforVO;
    /** The troop's skill first. */
    readonly trainArr: TrainVO[];

    constructor(readonly owner: HeroGameVO) {
        const { armyID } = owner.heroInfo;
        this.baseInfo = ConfigGame.instance.getRoleInfo(armyID)!;
        this.armyInfo = ConfigGame.instance.getInfo(armyID, "army")!;
        this.trainArr = ConfigGame.instance.armyTrain
            .filter(row => row.roleID === armyID)
            .sort((a, b) => b.funcType - a.funcType)
            .map(row => new TrainVO(row, this));
    }

    updateAtt(): void {
        const { per_hp, per_atk, per_phy, per_mag } = this;
        for (const cell of [per_hp, per_atk, per_phy, per_mag]) cell.setv(0);

        const { hp, attack, defend_phy, defend_mag, miss, bei_phy, bei_mag } = this;
        const { crit_phy, crit_mag, reduce_phy, reduce_mag, speed, rof } = this;
        const cells = [hp, attack, defend_phy, defend_mag, miss, bei_phy, bei_mag, crit_phy, crit_mag, reduce_phy, reduce_mag, speed, rof];
        const level = this.owner.level.v;
        cells.forEach((cell, i) => {
            const value = this.armyInfo.attArr[i].v;
            cell.setv(i < 4 ? Math.floor(value * level) : value);
        });
        for (const train of this.trainArr) train.addAtt();

        addPercent(hp, per_hp);
        addPercent(attack, per_atk);
        addPercent(defend_phy, per_phy);
        addPercent(defend_mag, per_mag);
    }

    /** Gives every point back. */
    resetTrain(): void {
        for (const train of this.trainArr) train.level.setv(0);
        this.owner.curDot.setv(this.owner.level.v);
        this.updateAtt();
    }

    get trainTime(): number {
        return this.armyInfo.time;
    }

    get trainSkillVO(): TrainVO | null {
        return this.trainArr.find(train => train.isSkill) ?? null;
    }

    get canUpgrade(): boolean {
        return this.trainArr.some(train => train.canUpgrade);
    }

    get hasTrained(): boolean {
        return this.trainArr.some(train => train.level.v > 0);
    }

    getTrain(id: number): TrainVO | null {
        return this.trainArr.find(train => train.baseInfo.id === id) ?? null;
    }

    get saveData(): string {
        return this.trainArr
            .filter(train => train.level.v > 0)
            .map(train => `${train.baseInfo.id}&${train.level.v}`)
            .join("|");
    }

    set loadData(text: string) {
        for (const train of this.trainArr) train.level.setv(0);
        for (const [id, level] of readRecords(text)) this.getTrain(id)?.level.setv(level);
    }
}
