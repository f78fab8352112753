/*
 * Moves one arrow through the first steps of a battle: add a hero, gather wood, gather ore, train.
 * Each step listens for one event, and its handler stops listening before it prepares the next
 * step. The ore step is left out if the stock is enough, and the last arrow if soldiers are
 * already in training.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { Gathered } from "../../battle/gather/Gathered";
import { GatherManager } from "../../battle/gather/GatherManager";
import { GatherPoint } from "../../config/ids/Material";
import type { GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { ALesson_Obj } from "./ALesson_Obj";
import { FieldHint } from "./FieldHint";

const BARRACK = { x: 321, y: 220, rotation: 180 };
const WOOD = { x: 468, y: 235, rotation: 90 };
const MINE = { x: 686, y: 253, rotation: 90 };

/** An arrow on the field: to the barrack, the wood, the ore, and back. */
export class Mission_Guide_Barrack_Obj extends ALesson_Obj {
    private _field: FieldHint | null = null;

    override start(): void {
        this.point(BARRACK);
        this.listen(EventName.BARRACK_HERO_ADD, this.onHero);
    }

    private point({ x, y, rotation }: typeof BARRACK): void {
        this.showArrow(BattleManager.instance.layer.tip, x, y, rotation);
    }

    private onHero(): void {
        this.unlisten(EventName.BARRACK_HERO_ADD, this.onHero);
        this.fill(GatherPoint.LESSON_WOOD);
        this.point(WOOD);
        this.listen(EventName.GATHERING, this.onGatherWood);
    }

    private onGatherWood({ data }: GameEvent<Gathered>): void {
        const { wood, ore } = this.price;
        // Asks for at least 150 wood, or for the price of a soldier if that is higher: a price of
        // 80 still asks for 150, a price of 200 for 200.
        if (!this.collects(data, true, Math.max(150, wood))) return;
        this.unlisten(EventName.GATHERING, this.onGatherWood);
        if (GatherManager.instance.mine.v >= Math.max(100, ore)) {
            this.guide_army();
            return;
        }
        this.fill(GatherPoint.LESSON_ORE);
        this.point(MINE);
        // Both gathering steps use the same sum, so the ore must start from zero and not from the
        // wood.
        this._sum = 0;
        this.listen(EventName.GATHERING, this.onGatherMine);
    }

    private onGatherMine({ data }: GameEvent<Gathered>): void {
        if (!this.collects(data, false, Math.max(100, this.price.ore))) return;
        this.unlisten(EventName.GATHERING, this.onGatherMine);
        this.guide_army();
    }

    /** Cost of a soldier in the barrack to which the arrow points. */
    private get price(): { wood: number; ore: number } {
        // Without a hero in the first place of the barrack both prices are 0, and the fixed
        // minimums of 150 and 100 decide.
        const army = this._battle.barrack.list[0].heroVO?.armyVO.armyInfo;
        return { wood: army?.needWood ?? 0, ore: army?.needMine ?? 0 };
    }

    private guide_army(): void {
        this.hideArrow();
        // Training is what the arrow would ask for, so the lesson ends here without another
        // listener.
        if (this._battle.barrack.isTraining) return;
        this.point(BARRACK);
        this.listen(EventName.BARRACK_TRAIN_START, this.onTrain);
    }

    private onTrain(): void {
        this.unlisten(EventName.BARRACK_TRAIN_START, this.onTrain);
        this.hideArrow();
        this._field = new FieldHint();
    }

    override destroy(): void {
        super.destroy();
        this._field?.destroy();
    }
}
