/*
 * Puts a friendly old man on the field and loses the battle once he is dead. He is created after
 * the mission's own setup and joins the friendly camp through `CampManager`; each update then asks
 * whether he still lives.
 */
import { ConstRole } from "../battle/ConstRole";
import { CampManager } from "../battle/manager/CampManager";
import { BattleVO } from "../battle/vo/BattleVO";
import { Role } from "../config/ids/Role";
import { Mission_First } from "./Mission_First";
import { Role_Elder } from "./Role_Elder";

/**
 * Each counted hit takes one point, so the tenth brings him from 10 to 0.
 */
const HEALTH = 10;

/** A mission that is lost with the old man in the middle of the field. */
export class Mission_Elder extends Mission_First {
    private elder!: Role_Elder;

    protected override overInit(): void {
        super.overInit();
        const vo = new BattleVO(Role.ELDER);
        vo.setHP(HEALTH);
        vo.updateAll();
        this.elder = new Role_Elder(ConstRole.CAMP_FRIEND, vo);
        this.elder.setLocation(800, 250);
        this.elder.changeStatus(ConstRole.AI_STAND);
        CampManager.instance.add(this.elder);
        this.five.setVisible(false);
    }

    protected override overUpdate(): void {
        super.overUpdate();
        if (this.elder.isDead) this.setResult(false);
    }
}
