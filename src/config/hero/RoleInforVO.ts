import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { flag, num } from "../cells";
import { Role } from "../ids/Role";

export interface RoleInforVORow extends BaseInforVORow {
    /** main attribute: 0 strength, 1 agility, 2 wisdom */
    main?: number;
    skin_id: number;
    /** 0 soldier, 1 hero, 2 building or special unit */
    type?: number;
    /** Preferred target: 0 none, 1 to 3 a unit type, above a role id. */
    favour?: number;
    /** Its own skill; 0 = none. */
    skill_id?: number;
    /** ROLE_ICON number */
    icon_id: number;
    /** One skill strikes only units that have 1. */
    sex?: number;
    name: string;
    des?: string;
    /** 1 = obeys the battle orders */
    order?: number;
}

/** Any unit of a battle field: hero, soldier, beast, boss or building. */
export class RoleInforVO extends BaseInforVO {
    readonly mainAtt: number;
    readonly skinID: number;
    readonly type: number;
    readonly favour: number;
    readonly skillID: number;
    readonly iconID: number;
    readonly sex: number;
    readonly name: string;
    readonly des: string;
    readonly isOrder: boolean;

    constructor(row: RoleInforVORow) {
        super(row);
        this.mainAtt = num(row.main);
        this.skinID = num(row.skin_id);
        this.type = num(row.type);
        this.favour = num(row.favour);
        this.skillID = num(row.skill_id);
        this.iconID = num(row.icon_id);
        this.sex = num(row.sex);
        this.name = row.name ?? "";
        this.des = row.des ?? "";
        this.isOrder = flag(row.order);
    }

    get isHorse(): boolean {
        return this.id === Role.HORSEMAN;
    }

    get icon(): string {
        return `${this.dialogIcon}_png`;
    }

    /** The speaker of its dialogue lines. */
    get dialogIcon(): string {
        return `ROLE_ICON${this.iconID}`;
    }

    get iconMain(): string {
        return `LABEL_MAIN_ATT${this.mainAtt}_png`;
    }
}
