/*
 * Runs the fight for one floor of a dungeon, with a single enemy. The floor's data, passed in as
 * battle data, supplies the guardian's id for the title and the class lookup, its record for stats
 * and skill, and the drops for the reward. The special powers live in the guardian classes; this
 * class only picks one and places it.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { ConstRole } from "../../battle/ConstRole";
import { ManaManager } from "../../battle/manager/ManaManager";
import { BaseRole } from "../../battle/role/BaseRole";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import type { SlyjInforVO } from "../../config/campaign/SlyjInforVO";
import { Dungeon } from "../../config/ids/Dungeon";
import { Beast } from "../../config/ids/Role";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { Layers } from "../../core/Layers";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { SLYJ_FubenVO } from "../../model/fuben/SLYJ_FubenVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { ModeText } from "../ModeText";
import { AFubenBattle } from "./AFubenBattle";
import { Bossyj_Baihu } from "./Bossyj_Baihu";
import { Bossyj_Qinglong } from "./Bossyj_Qinglong";
import { Bossyj_Xuanwu } from "./Bossyj_Xuanwu";
import { Bossyj_Zhuque } from "./Bossyj_Zhuque";
import { giveSkill } from "./giveSkill";
import { joinEnemy } from "./joinEnemy";

const TEAM = 8;

/** The class of each beast. */
const GUARDIANS: Record<number, typeof BaseRole | undefined> = {
    [Beast.QINGLONG]: Bossyj_Qinglong,
    [Beast.BAIHU]: Bossyj_Baihu,
    [Beast.ZHUQUE]: Bossyj_Zhuque,
    [Beast.XUANWU]: Bossyj_Xuanwu,
};

/** The ruins of the four beasts: one of them guards each floor. */
export class Battle_SLYJ extends AFubenBattle<SlyjInforVO, SLYJ_FubenVO> {
    protected static override readonly ground = "IMG_SLYJ_BG_jpg";

    constructor(param: BattleParam<SlyjInforVO>) {
        super(param, FubenProxy.instance.getVO(Dungeon.SLYJ));
    }

    override initilize(): void {
        super.initilize();
        this.setField(30, 164, 900 * Layers.scaleX, 240);
        this.useStandard();
        ManaManager.instance.setFull(ConstRole.CAMP_FRIEND);
        this.showGround(Battle_SLYJ.ground);
        const { id, floor } = this._param.data;
        // The name is looked up by the same id that selects the guardian's class, so title and
        // enemy agree.
        this.showTitle(Lang.load(ModeText.RUIN_FLOOR, null, row("role", id).name, floor));
        this.expectRoles([id]);
        this.openChoose(TEAM);
    }

    protected override layoutEnemies(): void {
        const { id, attData } = this._param.data;
        const { rect } = BattleManager.instance;
        // An id without an entry in GUARDIANS falls back to a plain BaseRole, which fights with
        // the record's stats but has none of the special powers.
        const guardian = new (GUARDIANS[id] ?? BaseRole)(ConstRole.CAMP_ENEMY, new BattleRoleVO(attData));
        // A quarter in from the right and from the bottom: in a field of 900 by 240 that is 225
        // and 60 pixels from those edges.
        joinEnemy(guardian, rect.right - rect.width / 4, rect.bottom - rect.height / 4);
        giveSkill(guardian, attData);
    }

    protected override countReward(): RewardVO[] {
        return this._param.data.dropInfo.countReward();
    }
}
