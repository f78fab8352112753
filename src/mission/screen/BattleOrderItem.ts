/*
 * Lets the player command either one hero or all units of a group with two buttons. A press marks
 * the button, collects the units, switches their standby flag and AI, and confirms with text and
 * sound. The units of a group are looked up at the press and not stored, so the order reaches
 * those who are in the field at that moment and not those who come later.
 */
import type { Container } from "pixi.js";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { BattleHeroVO } from "../../battle/vo/BattleHeroVO";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { Unit } from "../../config/ids/Role";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { Layers } from "../../core/Layers";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MissionText } from "../MissionText";

/** The groups by their types: foot soldiers, archers, heroes in melee, heroes who shoot; a row of type 4 commands one hero. */
const GROUPS = [
    { hero: false, far: false },
    { hero: false, far: true },
    { hero: true, far: false },
    { hero: true, far: true },
];

/** A row of the orders: who is commanded, back, forward. */
export class BattleOrderItem extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly imgIcon: Image;
    declare readonly btnBack: Image;
    declare readonly btnAttack: Image;
    /**
     * Null means that the row commands the group of its type.
     */
    private role: BaseRole | null = null;

    constructor(private readonly _type: number) {
        super("BATTLE_ORDER_ITEM");
        this.initDisplayTouch([this.btnBack, this.btnAttack]);
        // Rows for a single hero have no fixed name or icon; setRole fills them in.
        if (_type >= GROUPS.length) return;
        this.txtName.text = Lang.ORDER_TARET_NAME[_type];
        this.imgIcon.source = `ICON_ORDER${_type}_png`;
    }

    /** Resets the row to no order. */
    initilize(): void {
        this.showOrder(null);
    }

    setRole(hero: BaseRole | null): void {
        this.role = hero;
        // Clearing the role leaves the old icon and name in place, so the owner has to hide the
        // row. A row of type 4 without a role must not take orders, because GROUPS has no entry
        // for it.
        if (!hero) return;
        const { roleInfo, heroInfo } = (hero.vo as BattleHeroVO).heroVO;
        this.imgIcon.source = roleInfo.icon;
        this.txtName.text = roleInfo.name;
        this.txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
    }

    protected override onDown(part: Container): void {
        // Two parts take touches, so whatever is not the back button means forward.
        this.changeStatus(part === this.btnBack);
    }

    changeStatus(holdBack: boolean): void {
        this.showOrder(holdBack);
        for (const role of this.role ? [this.role] : this.group) {
            // Flag and AI state have to change together: back sets standby with AI_BACK, forward
            // clears it with AI_STAND.
            role.bool.standby = holdBack;
            role.changeStatus(holdBack ? ConstRole.AI_BACK : ConstRole.AI_STAND, true);
        }
        const text = Lang.load(holdBack ? MissionText.HOLD_BACK : MissionText.CHARGE, Ink.accent, this.txtName.text);
        EffectManager.addWordText(text, Layers.hw, Layers.hh, Layers.popLayer, Ink.plain);
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    private get group(): BaseRole[] {
        const ours = CampManager.instance.getList(ConstRole.CAMP_FRIEND);
        // Units of the own camp count if they are searchable, not marked isCall, open to orders by
        // their base row, and of the right kind.
        return ours.filter(({ searchable, bool, vo }) => searchable && !bool.isCall && vo.baseInfo.isOrder && this.isRightUnit(vo));
    }

    isRightUnit({ unitType, skinInfo }: BattleVO): boolean {
        const { hero, far } = GROUPS[this._type];
        // Both properties must match: a hero with isFar true fits type 3 alone, and a unit that is
        // no hero with isFar false fits type 0.
        return (unitType === Unit.HERO) === hero && skinInfo.isFar === far;
    }

    private showOrder(holdBack: boolean | null): void {
        // Null leaves both buttons up, true presses the back button and false the attack button.
        // The strict comparisons keep null apart from false.
        this.btnBack.source = `BTN_ORDER_BACK_${holdBack === true ? "DOWN" : "UP"}_png`;
        this.btnAttack.source = `BTN_ORDER_ATTACK_${holdBack === false ? "DOWN" : "UP"}_png`;
    }
}
