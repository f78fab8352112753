/*
 * Draws the visit to an NPC: portrait, greeting, favour, and either his service or his list of
 * perks. `initilize` fills it for one NPC and starts on the service; after that `NpcFuncPanel`
 * switches with `showGroup` and calls `refreshFeel` when the favour changes. Pages of services are
 * added to `groupFunc` from outside.
 */
import type { FeelInforVO } from "../../config/hero/FeelInforVO";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import type { NpcVO } from "../../model/lord/NpcVO";
import { TownText } from "../TownText";
import { NpcFeelItem } from "./NpcFeelItem";

const MS = 300;
/** Final y of the page and of the list of perks. */
const TOP = 135;

export class NpcFuncUI extends LayoutEUI {
    declare readonly imgRole: Image;
    declare readonly txtDialog: Label;
    declare readonly txtFeel: Label;
    declare readonly btnFeel: Button;
    declare readonly btnFunc: Button;
    declare readonly btnClose: Image;
    declare readonly btnGift: Image;
    declare readonly groupTop: Box;
    /** Holds the page of the service. */
    declare readonly groupFunc: Box;
    declare readonly groupFeel: Box;
    readonly scroll = new ListScroller<FeelInforVO>();
    vo!: NpcVO;

    constructor() {
        super("NPC_FUNC_UI");
        this.scroll.setPosition(50, 85, 800, 290);
        this.scroll.setRender(NpcFeelItem, { kind: "vertical", gap: 3 });
        this.groupFeel.addChild(this.scroll);
        this.initBtnTouch([this.btnFeel, this.btnFunc]);
        this.initDisplayTouch([this.btnClose, this.btnGift]);
    }

    initilize(npc: NpcVO): void {
        // Set first, because `refreshFeel` and the perk rows read the NPC from here.
        this.vo = npc;
        const { avatar, name, dialog, funcName } = npc.baseInfo;
        this.imgRole.source = avatar;
        this.txtDialog.text = `${name}：\n${dialog}`;
        this.btnFunc.text = funcName;
        this.scroll.dataList = npc.feelList;
        this.refreshFeel();
        this.showGroup(true);
        slide(this.groupTop, -200, 0);
    }

    /** Shows the service, or the list of perks. */
    showGroup(func: boolean): void {
        // Each button is visible only with the other group: `btnFeel` beside the service,
        // `btnFunc` beside the perks.
        this.btnFeel.visible = this.groupFunc.visible = func;
        this.btnFunc.visible = this.groupFeel.visible = !func;
        slide(func ? this.groupFunc : this.groupFeel, 540, TOP);
        SoundManager.audio.play("AUDIO_OPEN");
    }

    refreshFeel(): void {
        const { baseInfo, value } = this.vo;
        this.txtFeel.textFlow = Lang.load(TownText.NPC_FAVOUR, null, baseInfo.name, value.v);
        // Redraws the rows too, since their colour depends on the favour.
        this.scroll.refresh();
    }

    /** Makes room for a page that needs the whole screen. */
    hide(): void {
        // Only hides the view; the NPC, the page and the list stay as they are for `resume`.
        this.visible = false;
    }

    resume(): void {
        this.visible = true;
        // Starts the current scene's music again, or does nothing if there is no scene.
        SceneManager.instance.cur?.playBGM();
    }
}

function slide(group: Box, from: number, to: number): void {
    // Stops a slide still running on this group; after quick switching, two tweens would otherwise
    // pull at the same `y`.
    Tween.removeTweens(group);
    group.y = from;
    // `backOut` overshoots the target a little before settling on it.
    Tween.get(group).to({ y: to }, MS, Ease.backOut);
}
