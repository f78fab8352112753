/*
 * Lets the player pick up to a given number of heroes from a scrolling list. A choice is kept
 * twice, as isChoose on the hero for the rows and in selectArr for the owner and the counter, and
 * the two have to change together. Taps go through selectItem(), which replaces the choice when
 * there is one place and toggles it when there are more; chooseBest() fills what is left. After a
 * change the rows are refreshed and the tip is rewritten.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { snum } from "../../core/snum";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import { Ease } from "../../engine/Ease";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { ListItem } from "../../engine/List";
import { tapOnce } from "../../engine/SecondTap";
import { Tween } from "../../engine/Tween";
import { byStrength } from "../../model/byStrength";
import { EffectManager } from "../../ui/effects/EffectManager";

/** The heroes to choose from: those of a battle, or all whom the lord has. */
export class BattleChooseUI<Hero extends { isChoose: boolean; br: snum }> extends LayoutEUI {
    declare readonly group: Box;
    declare readonly groupNone: Box;
    declare readonly groupLabel: Box;
    declare readonly btnOK: Button;
    declare readonly btnCancel: Button;
    declare readonly btnBest: Button;
    declare readonly txtTip: Label;
    /** In the order in which they were chosen. */
    selectArr: Hero[] = [];
    private amount = 1;
    private textID!: TextID;
    private readonly scroller = new ListScroller<Hero>();

    constructor(
        item: new () => ListItem<Hero>,
        private readonly isFree: (hero: Hero) => boolean = () => true,
    ) {
        super("BATTLE_CHOOSE_UI");
        this.scroller.setPosition(30, 117, 890, 325);
        this.scroller.setRender(item, { kind: "vertical", gap: 5 });
        this.scroller.list.on("itemTap", this.selectItem, this);
        tapOnce(this.scroller);
        this.group.addChild(this.scroller);
        this.initBtnTouch([this.btnOK, this.btnCancel, this.btnBest]);
        this.btnBest.on("pointertap", this.chooseBest, this);
    }

    initilize(list: Hero[], amount: number, force: boolean, textID: TextID): void {
        this.amount = amount;
        this.textID = textID;
        this.scroller.dataList = list;
        this.scroller.reset();
        this.groupNone.visible = !list.length;
        this.groupLabel.visible = !this.groupNone.visible;
        // A new array rather than an emptied one, so a selection already handed to a callback
        // keeps its contents.
        this.selectArr = [];
        this.btnOK.enabled = false;
        this.btnCancel.visible = !force;
        // Filling up makes sense with several places and at least one hero.
        this.btnBest.visible = amount > 1 && list.length > 0;
        // Without the cancel button beside it, OK moves left from 485 to 405.
        this.btnOK.x = force ? 405 : 485;
        this.updateTip();
    }

    /** Comes in from the right. */
    slideIn(done: () => void): void {
        const { group } = this;
        Tween.removeTweens(group);
        group.x = 960;
        Tween.get(group).to({ x: 5 }, 500, Ease.backOut).call(done);
    }

    private selectItem({ item }: { item: Hero }): void {
        if (this.amount <= 1) this.handleOne(item);
        else this.handleMulti(item);
        this.scroller.refresh();
        this.updateTip();
    }

    private handleOne(hero: Hero): void {
        // A single choice can be replaced but not taken back, so tapping the chosen hero again
        // does nothing and OK stays enabled.
        if (hero.isChoose) return;
        for (const other of this.scroller.dataList) other.isChoose = false;
        this.selectArr = [];
        this.choose(hero);
    }

    /**
     * With 3 places, a fourth hero brings the message that the team is full and changes nothing;
     * tapping a chosen one frees his place. Removing the last one disables OK again.
     */
    private handleMulti(hero: Hero): void {
        if (hero.isChoose) {
            hero.isChoose = false;
            ArrayUtils.remove(hero, this.selectArr);
            SoundManager.audio.play("AUDIO_CANCEL");
        } else if (this.selectArr.length >= this.amount) EffectManager.addPopLang(CommonText.TEAM_FULL);
        else this.choose(hero);
        this.btnOK.enabled = this.selectArr.length > 0;
    }

    /** Fills the free places. */
    private chooseBest(): void {
        // filter() makes a new array, so sorting by strength leaves the order of the visible list
        // alone.
        const free = this.scroller.dataList.filter(hero => !hero.isChoose && this.isFree(hero)).sort(byStrength);
        // With 5 places and 2 already chosen, at most 3 are added; with none left the slice is
        // empty. Earlier choices are kept even if stronger heroes are free.
        for (const hero of free.slice(0, this.amount - this.selectArr.length)) this.choose(hero);
        this.scroller.refresh();
        this.updateTip();
    }

    /**
     * Sets both records of a choice and enables OK. It does not check the number of places, so
     * callers have to do that first.
     */
    private choose(hero: Hero): void {
        hero.isChoose = true;
        this.selectArr.push(hero);
        this.btnOK.enabled = true;
        SoundManager.audio.play("AUDIO_CLICK");
    }

    private updateTip(): void {
        // Two chosen out of five adds （2/5） to the text.
        this.txtTip.textFlow = Lang.load(this.textID, Ink.accent, `（${this.selectArr.length}/${this.amount}）`);
    }

    override destroy(): void {
        super.destroy();
        this.selectArr = [];
    }
}
