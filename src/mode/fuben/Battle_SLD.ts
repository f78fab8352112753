/*
 * Runs a dungeon fight whose enemies come from the dungeon's list of records. Each record becomes
 * one boss object, which is put on the field and then given the skill its record names. The bosses
 * look after their own splitting and skill use, so this class only places them and takes the
 * reward from the dungeon's drop data.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { ManaManager } from "../../battle/manager/ManaManager";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import { Dungeon } from "../../config/ids/Dungeon";
import { Layers } from "../../core/Layers";
import { MathUtils } from "../../core/utils/MathUtils";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { SLD_FubenVO } from "../../model/fuben/SLD_FubenVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { AFubenBattle } from "./AFubenBattle";
import { Boss_Sheng_Ling_Dao } from "./Boss_Sheng_Ling_Dao";
import { giveSkill } from "./giveSkill";
import { joinEnemy } from "./joinEnemy";

/**
 * Passed to openChoose; this dungeon doesn't use the shared TEAM of the hero config.
 */
const TEAM = 10;
/** The keepers split at this share of their health. */
const SPLIT = 0.5;

/** The holy island: its keepers split in two when they are half beaten. */
export class Battle_SLD extends AFubenBattle<null, SLD_FubenVO> {
    protected static override readonly ground = "IMG_SLD_BG_jpg";

    constructor(param: BattleParam<null>) {
        super(param, FubenProxy.instance.getVO(Dungeon.SLD));
    }

    override initilize(): void {
        super.initilize();
        this.setField(20, 116, 920 * Layers.scaleX, 275);
        this.useStandard();
        ManaManager.instance.setFull(ConstRole.CAMP_FRIEND);
        this.showGround(Battle_SLD.ground);
        this.showTitle();
        this.expectRoles(this._fubenVO.argList.map(({ id }) => id));
        this.openChoose(TEAM);
    }

    protected override layoutEnemies(): void {
        const { rect } = BattleManager.instance;
        for (const record of this._fubenVO.argList) {
            const boss = new Boss_Sheng_Ling_Dao(new BattleRoleVO(record), SPLIT);
            // Places the boss at random in the right quarter of the field: with a width of 920 it
            // stands 0 to 230 pixels from the right edge.
            joinEnemy(boss, rect.right - MathUtils.randomIntWithMax(0, Math.floor(rect.width / 4)), MathUtils.randRectY(rect));
            giveSkill(boss, record);
        }
    }

    protected override countReward(): RewardVO[] {
        return this._fubenVO.dropInfo.countReward();
    }
}
