import type { BattleParam } from "../../battle/BattleParam";
import { Layers } from "../../core/Layers";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SceneParam } from "../../core/scene/SceneParam";
import { MathUtils } from "../../core/utils/MathUtils";
import type { FubenVO } from "../../model/fuben/FubenVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { AModeBattle } from "../AModeBattle";

const MUSIC = "BGM_BATTLE_SOLO";
/** Start of each section of the track in seconds. The music begins at a random one, as most fights are shorter than the track. */
const SECTIONS = [0, 13.15, 26.3, 39.45, 46.03];

/** A battle in a dungeon: it shows what was won and leads back to the dungeon's window. */
export abstract class AFubenBattle<Data, Dungeon extends FubenVO> extends AModeBattle<Data> {
    /** Start positions of the heroes on a stage of the design width; random at the left if empty. */
    protected readonly places: readonly number[][] = [];

    constructor(
        param: BattleParam<Data>,
        protected readonly _fubenVO: Dungeon,
        delay = 4,
    ) {
        super(param, MUSIC, delay);
    }

    protected override get musicStart(): number {
        return this._bgm === MUSIC ? SECTIONS[MathUtils.randomIntWithMax(0, SECTIONS.length - 1)] : 0;
    }

    protected override showTitle(text = this._fubenVO.baseInfo.name): void {
        super.showTitle(text);
    }

    protected override placeFriend(index: number): readonly [number, number] {
        const place = this.places[index];
        return place ? [place[0] * Layers.scaleX, place[1]] : super.placeFriend(index);
    }

    /** Marks the state as changed, as subclasses record the victory even without rewards. */
    protected override handleWin(): void {
        super.handleWin();
        SceneManager.willSave = true;
        const rewards = this.countReward();
        if (rewards) this.addDropReward(rewards);
    }

    /** The rewards of a victory; null for none. */
    protected countReward(): RewardVO[] | null {
        return null;
    }

    override handleQuit(): void {
        void SceneManager.instance.create(SceneID.FUBEN, { type: SceneParam.SHOW_MODULE, data: this._fubenVO });
    }
}
