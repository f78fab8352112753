/*
 * Lays out four hero cards in a row and remembers the one tapped. initilize clears the last choice
 * and fills the cards from hero ids; a tap then sets chosen, moves the marker and enables OK. The
 * panel reads chosen when a button event arrives.
 */
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { MovieClip } from "../../engine/MovieClip";
import { settle } from "../../engine/Place";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { DepotOneHeroItem } from "./DepotOneHeroItem";

/**
 * Distance from one card to the next: they stand at x 0, 113, 226 and 339.
 */
const STEP = 113;

export class DepotOneHeroUI extends LayoutEUI {
    declare readonly groupItem: Box;
    declare readonly btnOK: Button;
    declare readonly btnClose: Image;
    chosen: HeroInforVO | null = null;
    /**
     * Field values are set right after super() returns, and addCard needs groupItem by then. The
     * number of cards is fixed, so ids after the fourth are not shown.
     */
    private readonly cards = [0, 1, 2, 3].map(i => this.addCard(STEP * i));
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));

    constructor() {
        super("DEPOT_ONE_HERO_UI");
        this.marker.scale.set(0.75);
        // The marker lies above the cards, as it is added after them; without this it could catch
        // the taps meant for the card below.
        this.marker.eventMode = "none";
        this.groupItem.addChild(this.marker);
        this.initBtnTouch([this.btnOK]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(heroes: readonly number[]): void {
        // The view is reused, so the choice, the OK button and the marker are all set back
        // together.
        this.chosen = null;
        this.btnOK.enabled = false;
        MethodUtils.mcVisible(this.marker, false);
        this.cards.forEach((card, i) => void card.initData(HeroProxy.instance.getInfo(heroes[i])));
        settle(this.groupItem);
    }

    private addCard(x: number): DepotOneHeroItem {
        const card = new DepotOneHeroItem();
        card.x = x;
        card.on("pointertap", () => this.choose(card));
        return this.groupItem.addChild(card);
    }

    private choose(card: DepotOneHeroItem): void {
        // A second tap on the chosen card changes nothing and makes no sound.
        if (card.hero === this.chosen) return;
        this.chosen = card.hero;
        this.btnOK.enabled = true;
        // The marker is a child of the same box as the cards, so their coordinates fit: the card
        // at 226 puts it at 241.
        this.marker.position.set(card.x + 15, card.y);
        MethodUtils.mcVisible(this.marker, true);
        SoundManager.audio.play("AUDIO_TAB");
    }
}
