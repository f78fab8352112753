/*
 * Runs one floor of the climb. After the field is set up, the roles of the floor's records are
 * announced and the choice of heroes opens; layoutEnemies adds the player's pets and one enemy per
 * record, in the skin that the floor gives for his id. A victory pays the rewards of the floor and
 * then raises the floor counter by one.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { BattleUtils } from "../../battle/factory/BattleUtils";
import { CampManager } from "../../battle/manager/CampManager";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import { Dungeon } from "../../config/ids/Dungeon";
import { Layers } from "../../core/Layers";
import { MathUtils } from "../../core/utils/MathUtils";
import type { BLC_FubenVO } from "../../model/fuben/BLC_FubenVO";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { RewardVO } from "../../model/good/RewardVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { AFubenBattle } from "./AFubenBattle";
import { placeEnemy } from "./placeEnemy";

const TEAM = 10;

/** A floor of the daily climb, held by heroes in their costumes. */
export class Battle_BLC extends AFubenBattle<null, BLC_FubenVO> {
    protected static override readonly ground = "IMG_BATTLE_DJT_BG_jpg";

    constructor(param: BattleParam<null>) {
        super(param, FubenProxy.instance.getVO(Dungeon.BLC));
    }

    override initilize(): void {
        super.initilize();
        this.setField(72, 100, 800 * Layers.scaleX, 300);
        // Leaves the near area a quarter of its width. The pets are placed in it later, so they
        // start close together.
        BattleManager.instance.rect_near.width /= 4;
        this.useStandard();
        this.showGround(Battle_BLC.ground);
        this.showTitle();
        this.expectRoles(this._fubenVO.curInfo.attList.map(({ id }) => id));
        this.openChoose(TEAM);
    }

    protected override layoutEnemies(): void {
        const { rect, rect_near } = BattleManager.instance;
        BattleUtils.createPets(ConstRole.CAMP_FRIEND, LordProxy.instance.vo.pet.battleList, rect_near);
        const floor = this._fubenVO.curInfo;
        for (const record of floor.attList) {
            const vo = new BattleRoleVO(record);
            vo.setSkin(floor.getSkin(record.id));
            // Enemies start in the right quarter of the field: with a width of 800 they stand 0 to
            // 200 from its right edge, at any height.
            placeEnemy(vo, rect.right - MathUtils.randomIntWithMax(0, Math.floor(rect.width / 4)), MathUtils.randRectY(rect));
        }
    }

    /** Lost only when the pets are dead too. */
    protected override get isLost(): boolean {
        return CampManager.instance.isCampDead(ConstRole.CAMP_FRIEND);
    }

    protected override countReward(): RewardVO[] {
        // A copy, so that a change to the returned list does not reach the rewards of the floor
        // itself.
        return [...this._fubenVO.curInfo.rewardArr];
    }

    protected override handleWin(): void {
        // The base method counts the rewards through curInfo, so it has to run while the counter
        // still stands at the floor that was won.
        super.handleWin();
        this._fubenVO.cur.add(1);
    }
}
