import { BattleManager } from "../../battle/BattleManager";
import { ConstRole, type RoleStatus } from "../../battle/ConstRole";
import { BaseRole } from "../../battle/role/BaseRole";
import { BattleVO } from "../../battle/vo/BattleVO";
import { MathUtils } from "../../core/utils/MathUtils";
import { Role_BaoXiangGuai_View } from "./Role_BaoXiangGuai_View";

const MONSTER = 187;
const HEALTH = 2000;

/** A chest on legs: it walks about and minds nobody. */
export class Role_BaoXiangGuai extends BaseRole {
    constructor() {
        super(ConstRole.CAMP_ENEMY, newRecord());
        const { rect } = BattleManager.instance;
        this.move.patrol = rect.clone();
        this.move.setTargetP(MathUtils.randRectX(rect), MathUtils.randRectY(rect));
    }

    protected override createView(): void {
        this._view = new Role_BaoXiangGuai_View();
    }

    override changeStatus(status: RoleStatus): void {
        if (this.isDead || this._status === ConstRole.AI_DEAD) return;
        if (status === ConstRole.AI_DEAD || status === ConstRole.AI_STAND || status === ConstRole.AI_PATROL) this.overConfirmStatus(status);
    }

    protected override changeStand(): void {
        this._standTimer.start(MathUtils.randomIntWithMax(1, 4), this.standTimeout, this);
    }

    protected override overUpdateStatus(): void {
        if (this._status === ConstRole.AI_STAND) this._standTimer.update();
        else if (this._status === ConstRole.AI_PATROL) this.updatePatrol();
    }

    protected override updatePatrol(): void {
        this.move.updateToPoint(true);
        if (!this.move.isArrived) return;
        if (MathUtils.checkOdds(50)) this.changeStatus(ConstRole.AI_STAND);
        else this.standTimeout();
    }
}

function newRecord(): BattleVO {
    const vo = new BattleVO(MONSTER);
    vo.setHP(HEALTH);
    vo.baseSPD.setv(MathUtils.randomIntWithMax(100, 150));
    vo.updateAll();
    return vo;
}
