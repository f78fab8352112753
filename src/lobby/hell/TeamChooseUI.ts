/*
 * Shows a scrolling list of heroes and keeps which of them are chosen, up to a limit given at each
 * opening. A tap flips the state of one hero, after which the list, the confirm button and the
 * counter are brought up to date together. The choice is held twice, as a mark on the hero and as
 * an ordered array, and both must change in the same step.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { StringTip } from "../../ui/tips/StringTip";
import { HellText } from "./HellText";
import { TeamChooseItem } from "./TeamChooseItem";

export class TeamChooseUI extends LayoutEUI {
    declare readonly group: Box;
    declare readonly imgTip: Image;
    declare readonly txtTip: Label;
    declare readonly btnOK: Button;
    declare readonly btnCancel: Button;
    /** In the order in which they were chosen. */
    selectArr: HeroGameVO[] = [];
    private amount = 0;
    private textID!: TextID;
    private readonly scroller = new ListScroller<HeroGameVO>();

    constructor() {
        super("TEAM_CHOOSE_UI");
        StringTip.create(this.imgTip, Lang.load(HellText.TEAM_HELP));
        this.scroller.setPosition(30, 117, 890, 325);
        this.scroller.setRender(TeamChooseItem, { kind: "vertical", gap: 5 });
        this.scroller.list.on("itemTap", this.selectItem, this);
        tapOnce(this.scroller);
        this.group.addChild(this.scroller);
        this.initBtnTouch([this.btnOK, this.btnCancel]);
    }

    /**
     * Starts a new choice on the same view. The marks on the heroes are not touched here, so the
     * caller has to clear them first: a hero still marked would take his first tap as a removal.
     */
    initilize(heroes: HeroGameVO[], amount: number, textID: TextID): void {
        this.amount = amount;
        this.textID = textID;
        this.scroller.dataList = heroes;
        this.scroller.reset();
        this.selectArr = [];
        this.btnOK.enabled = false;
        this.updateTip();
    }

    /**
     * Removal is tested before the limit, so a full team can still be changed. With a limit of 5
     * and five chosen, a tap on a sixth hero only brings the message. Taking out the second of
     * three moves the third up to second place.
     */
    private selectItem({ item: hero }: { item: HeroGameVO }): void {
        if (hero.isChoose) {
            hero.isChoose = false;
            ArrayUtils.remove(hero, this.selectArr);
            SoundManager.audio.play("AUDIO_CANCEL");
        } else if (this.selectArr.length >= this.amount) EffectManager.addPopLang(CommonText.TEAM_FULL);
        else {
            hero.isChoose = true;
            this.selectArr.push(hero);
            SoundManager.audio.play("AUDIO_CLICK");
            // Sent for an added hero only, not for a removed one.
            EventManager.dispatchPanelEvent(this, "selectItem", hero);
        }
        this.scroller.refresh();
        // One hero is enough to confirm; the team need not be full.
        this.btnOK.enabled = this.selectArr.length > 0;
        this.updateTip();
    }

    private updateTip(): void {
        this.txtTip.textFlow = Lang.load(this.textID, Ink.accent, `${this.selectArr.length}/${this.amount}`);
    }
}
