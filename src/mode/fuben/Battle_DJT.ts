/*
 * Stages a fight of three against three. The opponents are copies of the player's own hero from
 * getMaxBrHero, with the role, factor and skill of their rows, so they grow with the player. They
 * are kept in _enemies, and the battle is won when these are dead. A victory sets the status of
 * the challenger and pays tokens of his role. The panel of the three heroes lives from initilize
 * to destroy and is updated until the battle ends.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { BattleHeroGroup } from "../../battle/screen/BattleHeroGroup";
import { BattleThreePanel } from "../../battle/screen/BattleThreePanel";
import type { DjtInforVO } from "../../config/campaign/DjtInforVO";
import { Dungeon } from "../../config/ids/Dungeon";
import { row } from "../../config/row";
import { Layers } from "../../core/Layers";
import type { DJT_FubenVO } from "../../model/fuben/DJT_FubenVO";
import type { DJT_Hero_VO } from "../../model/fuben/DJT_Hero_VO";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { RewardVO } from "../../model/good/RewardVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { WantedProxy } from "../../model/town/WantedProxy";
import { AFubenBattle } from "./AFubenBattle";
import { copyHero } from "./copyHero";
import { placeEnemy } from "./placeEnemy";

const TEAM = 3;
/**
 * Mirrors the places of the enemies: the x values of each pair add up to 972, such as 304 + 668.
 * Index 0 stands nearest to the middle.
 */
const FRIENDS = [
    [304, 238],
    [176, 162],
    [176, 315],
];
/**
 * Read in step with rows, so the challenger takes the front place. There is room for two
 * companions; a fourth row would find no place and fail.
 */
const ENEMIES = [
    [668, 238],
    [796, 162],
    [796, 315],
];

/** The trial on the stage: three of ours against a challenger and his two companions. */
export class Battle_DJT extends AFubenBattle<DJT_Hero_VO, DJT_FubenVO> {
    protected static override readonly ground = "IMG_BATTLE_DJT_BG_jpg";
    protected override readonly places = FRIENDS;
    /**
     * Null before initilize and after destroy. The methods that use it without a check count on
     * being called in between.
     */
    private _three: BattleThreePanel | null = null;
    private readonly _enemies: BaseRole[] = [];

    constructor(param: BattleParam<DJT_Hero_VO>) {
        super(param, FubenProxy.instance.getVO(Dungeon.DJT));
    }

    override initilize(): void {
        super.initilize();
        this.setField(72, 100, 800 * Layers.scaleX, 300);
        this.useStandard();
        ManaManager.instance.setFull(ConstRole.CAMP_FRIEND);
        ManaManager.instance.setFull(ConstRole.CAMP_ENEMY);
        this.showGround(Battle_DJT.ground);
        this.showTitle();
        // Created before the choice opens, because showBar hands out a part of it.
        this._three = new BattleThreePanel();
        this.expectRoles(this.rows.map(({ roleID }) => roleID));
        this.openChoose(TEAM);
    }

    protected override showBar(): BattleHeroGroup {
        return this._three!.hero;
    }

    /** The challenger first. */
    private get rows(): DjtInforVO[] {
        const { baseInfo, otherArr } = this._param.data;
        return [baseInfo, ...otherArr.map(id => row("fuben_djt", id))];
    }

    protected override layoutEnemies(): void {
        // The player must own a hero by now, as the result is used without a null check.
        const best = LordProxy.instance.vo.hero.getMaxBrHero()!;
        this.rows.forEach(({ roleID, attArg, skillID }, i) => {
            // The one factor of the row fills all four entries, so they rise or fall together.
            const vo = copyHero(best, roleID, [attArg, attArg, attArg, attArg]);
            const [x, y] = ENEMIES[i];
            // The skill is that of the row, but its level is the one that the copied hero has
            // reached.
            this._enemies.push(placeEnemy(vo, x * Layers.scaleX, y, skillID, best.skillVO.level.v));
        });
    }

    /** Won without killing the units that they have summoned. */
    protected override get isWon(): boolean {
        return CampManager.instance.isAllDead(this._enemies);
    }

    protected override overUpdate(): void {
        super.overUpdate();
        if (!BattleManager.isEnd) this._three!.update();
    }

    protected override handleFinish(): void {
        super.handleFinish();
        this._three!.visible = false;
    }

    protected override handleWin(): void {
        // Set before the base method, which calls countReward and through it checkDJT; the status
        // is thus already 1 when the rewards are counted.
        this._param.data.status.setv(1);
        super.handleWin();
    }

    protected override countReward(): RewardVO[] {
        const { baseInfo } = this._param.data;
        const token = row("hero", baseInfo.roleID).token.id;
        // A randNum of 3 gives three rewards of one token each, not one reward of three. Those
        // from checkDJT come first.
        return [...WantedProxy.instance.checkDJT(), ...Array.from({ length: baseInfo.randNum }, () => new RewardVO(token, 1))];
    }

    override destroy(): void {
        super.destroy();
        // The panel is still null if the battle is destroyed before initilize, hence the check.
        this._three?.destroy();
        this._three = null;
        this._enemies.length = 0;
    }
}
