/*
 * Offers the heroes listed on an invitation and spends it on the one confirmed. The view holds the
 * chosen hero; OK leads to a prompt, and its confirmation runs confirmChoose, which calls the
 * model, announces a new hero, tells the owner through the callback and closes the panel. The
 * invitation stays in a field from the opening on, because the answer comes later.
 */
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import type { GoodVO } from "../../model/good/GoodVO";
import { invite } from "../../model/good/useGood";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { vassalNews } from "../../model/hero/vassalNews";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { DepotOneHeroUI } from "./DepotOneHeroUI";
import { DepotText } from "./DepotText";

/** Gives the lord one of some heroes, or the tokens of one whom he has. */
export class DepotOneHeroPanel extends TweenPanel<DepotOneHeroUI> {
    protected override readonly view = DepotOneHeroUI;
    private readonly callback: () => void;
    private invitation!: GoodVO;

    constructor(callback: () => void, owner: unknown) {
        super(true, 1, "UI_SCREEN_BG5_jpg");
        this.sound_show = "AUDIO_CONFIRM";
        // Wrapped so that the callback keeps its owner as this and gets no arguments.
        this.callback = () => callback.call(owner);
    }

    initilize(invitation: GoodVO): void {
        this.invitation = invitation;
        this.show();
        this._ui.initilize(ArrayUtils.snumToNumArr(invitation.baseInfo.argList ?? []));
    }

    override onPanel({ nameType }: PanelEvent<DepotOneHeroUI>): void {
        const hero = this._ui.chosen;
        if (nameType === "btnClose") this.close();
        else if (hero) this.ask(hero);
    }

    private ask(hero: HeroInforVO): void {
        // For a hero who already serves, the prompt says that his tokens are given instead.
        const text = HeroProxy.instance.isExist(hero.id) ? DepotText.ASK_TOKENS_INSTEAD : DepotText.ASK_CHOOSE_HERO;
        PromptFrame.instance.create(Lang.load(text, null, colouredName(hero)), () => this.confirmChoose(hero));
    }

    private confirmChoose(hero: HeroInforVO): void {
        // Asked before invite, which can make the hero exist; asked afterwards, a new hero could
        // pass for an old one and the news would be lost.
        const isNew = !HeroProxy.instance.isExist(hero.id);
        invite(this.invitation, hero);
        if (isNew) {
            const news = Lang.load(DepotText.HERO_JOINS, null, colouredName(hero)) + vassalNews([hero.id]);
            ConfirmFrame.instance.create(news, null, null, false, "AUDIO_LEVELUP");
            EffectManager.addScreenColor(Ink.plain, 500);
        }
        // Follows invite, as the owner redraws the stack by the amount that is left.
        this.callback();
        this.close();
    }
}

/**
 * A const below the class is enough here: the methods that use it run only after the module has
 * been loaded.
 */
const colouredName = ({ id, colorIndex }: HeroInforVO): string => TxtUtils.setColor(row("role", id).name, ConstData.COLOR[colorIndex]);
