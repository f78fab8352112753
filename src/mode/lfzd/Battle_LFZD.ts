/*
 * Runs a battle of waves that the player fights with a chosen team and the lord's pets. The
 * constructor fetches the dungeon's record, whose list feeds the wave handler. Then initilize
 * prepares the field and opens the team choice, layoutEnemies adds the pets and starts the waves,
 * and overUpdate drives the handler until the battle has ended. Victory is reported by the
 * handler, while defeat is judged here by the state of the friendly camp.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { BattleUtils } from "../../battle/factory/BattleUtils";
import { CampManager } from "../../battle/manager/CampManager";
import { Dungeon } from "../../config/ids/Dungeon";
import { Layers } from "../../core/Layers";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { LFZD_FubenVO } from "../../model/fuben/LFZD_FubenVO";
import { useEntry } from "../../model/fuben/useEntry";
import type { RewardVO } from "../../model/good/RewardVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { AFubenBattle } from "../fuben/AFubenBattle";
import { Lfzd_Wave_Handler } from "./Lfzd_Wave_Handler";

const TEAM = 10;

/** The land of winds: thirty waves, each when the last has fallen. */
export class Battle_LFZD extends AFubenBattle<null, LFZD_FubenVO> {
    protected static override readonly ground = "FUBEN_LFZD_BG_jpg";
    private readonly _wave: Lfzd_Wave_Handler;

    constructor(param: BattleParam<null>) {
        super(param, FubenProxy.instance.getVO(Dungeon.LFZD));
        this._bgm = "BGM_BATTLE_SECRET";
        this._wave = new Lfzd_Wave_Handler(this, this._fubenVO.list);
    }

    override initilize(): void {
        super.initilize();
        this.setField(72, 100, 800 * Layers.scaleX, 300);
        // Narrows the near area to a quarter of its width; layoutEnemies later hands the same
        // rectangle to createPets.
        BattleManager.instance.rect_near.width /= 4;
        this.useStandard();
        this.showGround(Battle_LFZD.ground);
        this.showTitle();
        // Collects the role ids of all waves before the team is chosen. An id that occurs in
        // several waves is passed several times.
        this.expectRoles(this._fubenVO.list.flatMap(({ attList }) => attList.map(({ id }) => id)));
        this.openChoose(TEAM);
    }

    protected override layoutEnemies(): void {
        BattleUtils.createPets(ConstRole.CAMP_FRIEND, LordProxy.instance.vo.pet.battleList, BattleManager.instance.rect_near);
        this._wave.start();
    }

    protected override overUpdate(): void {
        super.overUpdate();
        // Checked after the superclass update, which may have ended the battle; the handler must
        // not bring a wave or set a result after that.
        if (!BattleManager.isEnd) this._wave.update();
    }

    /** False, as the wave handler ends the battle after the last wave. */
    protected override get isWon(): boolean {
        return false;
    }

    /** Lost only when the pets are dead too. */
    protected override get isLost(): boolean {
        return CampManager.instance.isCampDead(ConstRole.CAMP_FRIEND);
    }

    protected override countReward(): RewardVO[] {
        return this._fubenVO.dropInfo.countReward();
    }

    /** An entry is only counted for a victory. */
    protected override handleWin(): void {
        super.handleWin();
        useEntry(this._fubenVO);
    }

    override destroy(): void {
        super.destroy();
        this._wave.destroy();
    }
}
