/*
 * Runs a raid in which the enemies have to be stopped before they cross the field. layoutEnemies
 * opens the panel and starts the waves, and overUpdate drives both until the battle ends. An enemy
 * that gets through sends TD_ARRIVED, which onArrived counts until the limit means defeat. Victory
 * needs finished waves and no living enemy. The listener is added in initilize and has to be
 * removed in destroy, or it would outlive the battle.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import { ScrollManager } from "../../battle/manager/ScrollManager";
import { Dungeon } from "../../config/ids/Dungeon";
import { Role } from "../../config/ids/Role";
import { ConstData } from "../../core/ConstData";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";
import { Image } from "../../engine/Image";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { JBC_FubenVO } from "../../model/fuben/JBC_FubenVO";
import { useEntry } from "../../model/fuben/useEntry";
import type { RewardVO } from "../../model/good/RewardVO";
import { AFubenBattle } from "./AFubenBattle";
import { BattleJbcPanel } from "./BattleJbcPanel";
import { JBC_WaveHandler } from "./JBC_WaveHandler";
import { flashRed } from "./smite";

const TEAM = 8;
/** Carts that get through before the raid has failed. */
const LOST = 10;

/** The raid on the treasure carts, which roll over a wide field from the right. */
export class Battle_Biaoche extends AFubenBattle<null, JBC_FubenVO> {
    protected static override readonly ground = "BATTLE_BG1_jpg";
    readonly wave: JBC_WaveHandler;
    /**
     * Created after the base constructor but before wave is assigned, so the panel may keep the
     * battle here but must not read its wave yet.
     */
    private readonly _panel = new BattleJbcPanel(this);
    private readonly _through = new snum();

    constructor(param: BattleParam<null>) {
        super(param, FubenProxy.instance.getVO(Dungeon.JBC));
        this.wave = new JBC_WaveHandler(this._fubenVO.waveList);
    }

    override initilize(): void {
        super.initilize();
        this.setField(10, 100, 1900, 320);
        this.useStandard();
        // The scroll range is the width of two design screens less the visible part. With a design
        // width of 960 and a visible width of 1100 it would be 1920 - 1100 = 820.
        this.use(ScrollManager.instance, 2 * ConstData.DESIGN_WIDTH - Layers.sw);
        ManaManager.instance.setFull(ConstRole.CAMP_FRIEND);
        BattleManager.instance.layer.bg.addChild(new Image(Battle_Biaoche.ground));
        this.expectRoles([Role.CART]);
        this.openChoose(TEAM);
        EventManager.addListener(EventName.TD_ARRIVED, this.onArrived, this);
    }

    protected override placeFriend(): [number, number] {
        const { rect } = BattleManager.instance;
        // Heroes start in the left tenth of the field: with a width of 1900 they stand 0 to 190
        // from its left edge. The place does not depend on the index, so two heroes may overlap.
        return [rect.x + MathUtils.randomIntWithMax(0, Math.floor(rect.width / 10)), MathUtils.randRectY(rect)];
    }

    protected override layoutEnemies(): void {
        this._panel.initilize(this._fubenVO.baseInfo.name);
        this.wave.start();
        // the carts start outside the screen, and new players may not know that the field can be dragged
        ScrollManager.instance.follow(this._friends[0]);
    }

    private onArrived(): void {
        this._through.add(1);
        this._panel.showLost(this._through.v);
        // The count rises before the check, so the tenth arrival loses the battle, not the
        // eleventh.
        if (this._through.v >= LOST) this.setResult(false);
        flashRed();
    }

    protected override overUpdate(): void {
        super.overUpdate();
        // Asked after the base update, since that may have ended the battle; panel and waves then
        // stand still.
        if (BattleManager.isEnd) return;
        this._panel.update();
        this.wave.update();
    }

    protected override get isWon(): boolean {
        // Both parts are needed: between two waves the enemies can all be dead while more are
        // still to come.
        return this.wave.isFinish && CampManager.instance.allEnemyDead;
    }

    /** Not lost without heroes, as items and talents can still be used. */
    protected override get isLost(): boolean {
        return false;
    }

    protected override handleFinish(): void {
        super.handleFinish();
        this._panel.setVisible(false);
    }

    protected override handleWin(): void {
        // Called for a victory; neither handleLose nor handleQuit does so, and thus a failed raid
        // does not reach this call.
        useEntry(this._fubenVO);
        super.handleWin();
    }

    protected override countReward(): RewardVO[] {
        return this._fubenVO.dropInfo.countReward();
    }

    /** Also stops the carts. */
    protected override handleLose(): void {
        this.showDefeat();
        CampManager.instance.changeStatus(ConstRole.AI_IDLE, ConstRole.CAMP_ENEMY);
    }

    override destroy(): void {
        super.destroy();
        // Takes the same function and context as addListener did, so that this very listener is
        // found.
        EventManager.removeListener(EventName.TD_ARRIVED, this.onArrived, this);
        this.wave.destroy();
        this._panel.destroy();
    }
}
