/*
 * Fills a unit's card with its name, description and looping figure, and a tip naming the player's
 * units that counter it. The tip is worked out anew on each call of initilize by scanning the
 * whole role table.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { MissionText } from "../MissionText";

/** The highest role id among the units that players can have. */
const OURS = 130;

export class RoleShowUI extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly txtDes: Label;
    declare readonly txtTip: Label;
    declare readonly btnClose: Button;
    private readonly body = new MovieClip();

    constructor() {
        super("ROLE_SHOW_UI");
        this.body.position.set(480, 224);
        this.addChild(this.body);
        this.initBtnTouch([this.btnClose]);
    }

    initilize(role: RoleInforVO): void {
        const skin = row("role_skin", role.skinID);
        this.txtName.text = role.name;
        this.txtDes.text = role.des;
        this.body.clip = AssetDict.getRoleFrame(skin.id, skin.hasRed ? "stand1" : "stand0");
        this.body.play();
        // Joined later in table order. With no match the tip is hidden, though its text is still
        // set from the empty list.
        const rivals = ConfigGame.instance.dict.role.filter(({ id, favour }) => id <= OURS && this.isFavour(favour, role));
        this.txtTip.visible = rivals.length > 0;
        this.txtTip.textFlow = Lang.load(MissionText.COUNTERED_BY, Ink.accent, rivals.map(({ name }) => name).join("、"));
    }

    /**
     * A favour of 1 to 3 matches a type, and any positive favour also matches the role with that
     * id; 0 or less matches nobody. So 2 fits every role of type 2, while 57 fits just role 57.
     */
    isFavour(favour: number, { id, type }: RoleInforVO): boolean {
        return favour > 0 && ((favour <= 3 && favour === type) || favour === id);
    }
}
