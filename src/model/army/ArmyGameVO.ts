/*
 * Derives a troop's attributes from its owner's level and from the trainings bought with the
 * owner's points. Each TrainVO keeps this object as its owner and writes its bonus back into it
 * through addAtt. The result is not live: updateAtt has to run after the level or a training
 * changes, and loadData sets the training levels without calling it.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { ArmyInforVO } from "../../config/hero/ArmyInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { row } from "../../config/row";
import { BattleAtts } from "../hero/BattleAtts";
import type { HeroGameVO } from "../hero/HeroGameVO";
import { readRecords, writeValues } from "../records";
import { TrainVO } from "./TrainVO";

/** A hero's soldiers: they grow with his level and by the training that his points buy. */
export class ArmyGameVO extends BattleAtts {
    readonly baseInfo: RoleInforVO;
    readonly armyInfo: ArmyInforVO;
    /** The troop's skill first. */
    readonly trainArr: TrainVO[];

    constructor(readonly owner: HeroGameVO) {
        super();
        const { armyID } = owner.heroInfo;
        this.baseInfo = row("role", armyID);
        this.armyInfo = row("army", armyID);
        this.trainArr = ConfigGame.instance.armyTrain
            .filter(row => row.roleID === armyID)
            .sort((a, b) => b.funcType - a.funcType)
            .map(row => new TrainVO(row, this));
    }

    updateAtt(): void {
        const level = this.owner.level.v;
        // Starts from nothing on every run, otherwise the percentages of the last run would be
        // counted again.
        this.clearPercents();
        this.setBases(index => {
            const value = this.armyInfo.attArr[index].v;
            // The first four attributes grow with the level and are rounded down, so 2.5 at level
            // 3 gives 7; the others keep their configured value.
            return index < 4 ? Math.floor(value * level) : value;
        });
        // Has to come before addPercents, because a training may add a percentage as well as a
        // fixed amount.
        for (const train of this.trainArr) train.addAtt();
        this.addPercents();
    }

    /** Gives every point back. */
    resetTrain(): void {
        for (const train of this.trainArr) train.level.setv(0);
        // The refund is the hero's level and not the sum of what was spent: at level 20 he has 20
        // points again.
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
        return writeValues(this.trainArr, "level");
    }

    set loadData(text: string) {
        // Trainings that the text does not mention would otherwise keep their levels from before
        // the load.
        for (const train of this.trainArr) train.level.setv(0);
        for (const [id, level] of readRecords(text)) this.getTrain(id)?.level.setv(level);
    }
}
