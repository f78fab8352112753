/*
 * Puts a scrolling list of enemies beside the details of one of them. The list is filled once in
 * the constructor from the shared config. Opening the view goes through initilize and a tap in the
 * list goes through choose, and both end in showDetail, which decides by isOpen whether the
 * details or the lock text are seen.
 */
import { CommonText } from "../../config/CommonText";
import { ConfigGame } from "../../config/ConfigGame";
import type { PhoneEnemyInforVO } from "../../config/campaign/PhoneEnemyInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { ListScroller } from "../../core/comp/ListScroller";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { PhoneEnemyItem } from "./PhoneEnemyItem";
import { PhoneText } from "./PhoneText";

/** How much larger than in battle the enemy is shown. */
const FIGURE_SCALE = 1.2;

/** The enemies in a list, and what is known of the selected one. */
export class PhoneEnemyUI extends LayoutEUI {
    declare readonly group: Box;
    declare readonly groupLock: Box;
    declare readonly txtLock: Label;
    declare readonly txtType: Label;
    declare readonly txtTarget: Label;
    declare readonly txtSkill: Label;
    declare readonly btnClose: Image;
    /**
     * One clip serves the whole view; showDetail swaps its frames instead of making a new figure
     * per enemy.
     */
    private readonly figure = new MovieClip();
    private readonly scroll = new ListScroller<PhoneEnemyInforVO>();

    constructor() {
        super("PHONE_ENEMY_UI");
        this.scroll.setPosition(15, 84, 192, 384);
        this.scroll.setRender(PhoneEnemyItem, { kind: "vertical", gap: 5 });
        this.scroll.dataList = ConfigGame.instance.phoneEnemies;
        this.scroll.list.on("change", this.choose, this);
        this.addChild(this.scroll);
        this.figure.position.set(290, 140);
        this.figure.scale.set(FIGURE_SCALE);
        // Keeps the figure out of pointer handling, so that it takes no touches from what lies
        // around it.
        this.figure.eventMode = "none";
        // As a child of group, the figure disappears together with the details when a locked enemy
        // is chosen.
        this.group.addChild(this.figure);
        this.initDisplayTouch([this.btnClose]);
    }

    /**
     * Goes back to the first enemy. The list must hold at least one, because showDetail reads
     * isOpen from the entry at once.
     */
    initilize(): void {
        this.scroll.reset();
        this.scroll.list.selectedIndex = 0;
        // Called directly rather than through choose, which would also play the click sound.
        this.showDetail(this.scroll.dataList[0]);
    }

    showDetail(enemy: PhoneEnemyInforVO): void {
        this.group.visible = enemy.isOpen;
        this.groupLock.visible = !enemy.isOpen;
        this.txtLock.text = enemy.lockStr;
        // Past this line the enemy is open. For a locked one the old texts and figure stay set,
        // hidden with the group.
        if (!enemy.isOpen) return;
        const role = row("role", enemy.roleID);
        const skill = ConfigGame.instance.getSkillInfo(role.skillID);
        this.figure.clip = AssetDict.getRoleFrame(role.skinID, "stand0");
        this.figure.play();
        this.txtType.text = Lang.UNIT_NAME[role.type];
        this.txtTarget.text = this.getFavour(role);
        // A role may have no skill, in which case one fixed text stands in for name and
        // description.
        this.txtSkill.textFlow = skill
            ? `${Lang.load(PhoneText.ENEMY_SKILL, null, skill.name)}\n${skill.replaceDes(1)}`
            : Lang.load(PhoneText.ENEMY_NO_SKILL);
    }

    /** Whom the unit goes for: a kind of unit, or one unit. */
    getFavour({ favour }: RoleInforVO): string {
        // Zero or less means no preference, which is why the unit kinds start at 1 here and not at
        // 0.
        if (favour <= 0) return Lang.load(CommonText.NONE);
        // Values 1 to 3 are unit kinds moved up by one: 1 reads UNIT_NAME[0] and 3 reads
        // UNIT_NAME[2]. From 4 on the value is the id of a role, whose name is shown.
        return favour <= 3 ? Lang.UNIT_NAME[favour - 1] : row("role", favour).name;
    }

    /**
     * Handles the list's change event, which carries the chosen enemy as item.
     */
    private choose({ item }: { item: PhoneEnemyInforVO }): void {
        this.showDetail(item);
        SoundManager.audio.play("AUDIO_CLICK");
    }
}
