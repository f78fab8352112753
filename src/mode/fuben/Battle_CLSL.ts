/*
 * Runs a fight of the player's pets against the records in the parameter of the battle. No heroes
 * are chosen, so initilize does in one go what other battles split: it sets up the field and the
 * managers, places both sides and starts the fight. It is lost once the friendly camp is dead. A
 * victory pays what the drops of the parameter yield and then uses the entry.
 */
import { Rectangle } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { BulletManager } from "../../battle/bullet/BulletManager";
import { ConstRole } from "../../battle/ConstRole";
import { BattleUtils } from "../../battle/factory/BattleUtils";
import { CampManager } from "../../battle/manager/CampManager";
import { LordManager } from "../../battle/manager/LordManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import { SkillManager } from "../../battle/manager/SkillManager";
import { SortManager } from "../../battle/manager/SortManager";
import { BaseRole } from "../../battle/role/BaseRole";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import type { Clsl_Infor_VO } from "../../config/campaign/Clsl_Infor_VO";
import { Dungeon } from "../../config/ids/Dungeon";
import { Layers } from "../../core/Layers";
import { MathUtils } from "../../core/utils/MathUtils";
import type { CLSL_FubenVO } from "../../model/fuben/CLSL_FubenVO";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { useEntry } from "../../model/fuben/useEntry";
import type { RewardVO } from "../../model/good/RewardVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { AFubenBattle } from "./AFubenBattle";
import { giveSkill } from "./giveSkill";
import { joinEnemy } from "./joinEnemy";

/** The trial of the pets, who fight without heroes. */
export class Battle_CLSL extends AFubenBattle<Clsl_Infor_VO, CLSL_FubenVO> {
    protected static override readonly ground = "IMG_SLYJ_BG_jpg";

    constructor(param: BattleParam<Clsl_Infor_VO>) {
        super(param, FubenProxy.instance.getVO(Dungeon.CLSL));
    }

    override initilize(): void {
        super.initilize();
        this.setField(30, 164, 900 * Layers.scaleX, 240);
        // The managers are added one by one, without useStandard. One that a later change relies
        // on must be added here too.
        this.use(BulletManager.instance);
        this.use(CampManager.instance);
        this.use(ManaManager.instance);
        this.use(LordManager.instance);
        this.use(SkillManager.instance);
        this.use(SortManager.instance);
        this.showGround(Battle_CLSL.ground);
        this.showTitle();
        const { rect } = BattleManager.instance;
        // the enemies walk to the pets, so a fight in the middle stays on the screen
        const middle = new Rectangle(rect.x + rect.width / 4, rect.y, rect.width / 2, rect.height);
        // The pets start in the middle half of the field: for a rect with x 30 and width 900 that
        // is from 30 + 225 = 255 to 705.
        BattleUtils.createPets(ConstRole.CAMP_FRIEND, LordProxy.instance.vo.pet.battleList, middle);
        this.layoutEnemies();
        // Set after both sides have been placed, as isLost judges by the friendly camp and needs
        // the pets to be there.
        this._active = true;
        this.callOut();
    }

    protected override layoutEnemies(): void {
        const { rect } = BattleManager.instance;
        for (const record of this._param.data.argList) {
            const role = new BaseRole(ConstRole.CAMP_ENEMY, new BattleRoleVO(record));
            // Enemies may start anywhere in the field, even among the pets.
            joinEnemy(role, MathUtils.randRectX(rect), MathUtils.randRectY(rect));
            // Stats and skill come from the same record, so the two always belong together.
            giveSkill(role, record);
        }
    }

    protected override get isLost(): boolean {
        return CampManager.instance.isCampDead(ConstRole.CAMP_FRIEND);
    }

    protected override countReward(): RewardVO[] {
        // The drops come from the parameter, like the enemies, and not from the dungeon's own
        // data.
        return this._param.data.dropInfo.countReward();
    }

    protected override handleWin(): void {
        super.handleWin();
        // Follows the base method, which has counted and added the rewards by then. A defeat does
        // not lead here.
        useEntry(this._fubenVO);
    }
}
