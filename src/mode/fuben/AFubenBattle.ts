import type { BattleParam } from "../../battle/BattleParam";
import { Layers } from "../../core/Layers";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SceneParam } from "../../core/scene/SceneParam";
import type { FubenVO } from "../../model/fuben/FubenVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { AModeBattle } from "../AModeBattle";

/** A battle in a dungeon: it shows what was won and leads back to the dungeon's window. */
export abstract class AFubenBattle<Data, Dungeon extends FubenVO> extends AModeBattle<Data> {
    /** Where the heroes begin on a stage of the usual width; without places anywhere at the left. */
    protected readonly places: readonly number[][] = [];

    constructor(
        param: BattleParam<Data>,
        protected readonly _fubenVO: Dungeon,
        delay = 4,
    ) {
        super(param, "BGM_BATTLE_SOLO", delay);
    }

    protected override showTitle(text = this._fubenVO.baseInfo.name): void {
        super.showTitle(text);
    }

    protected override placeFriend(index: number): readonly [number, number] {
        const place = this.places[index];
        return place ? [place[0] * Layers.scaleX, place[1]] : super.placeFriend(index);
    }

    /** The dungeon remembers it, whether it brings goods or not. */
    protected override handleWin(): void {
        super.handleWin();
        SceneManager.willSave = true;
        const rewards = this.countReward();
        if (rewards) this.addDropReward(rewards);
    }

    /** What a victory brings; null where it is a reward in itself. */
    protected countReward(): RewardVO[] | null {
        return null;
    }

    override handleQuit(): void {
        void SceneManager.instance.create(SceneID.FUBEN, { type: SceneParam.SHOW_MODULE, data: this._fubenVO });
    }
}
