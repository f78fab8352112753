/*
 * Builds the town scene and keeps its buttons, badges and labels in step with the player's
 * progress. The constructor creates the parts, locks or hides what is not unlocked yet and
 * connects touches. After that `HomePanel` drives it: `initilize` when the scene is shown, then
 * the refresh methods when something has changed and no window is open. State comes from the
 * proxies and is written straight to the parts, some of which are read back later, such as the
 * visibility of a button that decides on its badge.
 */
import type { Container } from "pixi.js";
import { Counter } from "../config/ids/Counter";
import { Feature } from "../config/ids/Feature";
import { Lang } from "../config/Lang";
import { LayoutEUI } from "../core/panel/LayoutEUI";
import { SoundManager } from "../core/sound/SoundManager";
import type { BaseTimer } from "../core/timer/BaseTimer";
import { FilterUtils } from "../core/utils/FilterUtils";
import type { Box } from "../engine/Box";
import type { Button } from "../engine/Button";
import type { Image } from "../engine/Image";
import { Ink } from "../engine/inks";
import type { Label } from "../engine/Label";
import type { Scroller } from "../engine/Scroller";
import { Tween } from "../engine/Tween";
import { DotChecker } from "../model/dot/DotChecker";
import { FubenProxy } from "../model/fuben/FubenProxy";
import { LordProxy } from "../model/lord/LordProxy";
import { MarkProxy } from "../model/mark/MarkProxy";
import { TaskProxy } from "../model/task/TaskProxy";
import { ConsultProxy } from "../model/town/ConsultProxy";
import { UnlockManager } from "../model/unlock/UnlockManager";
import { UnlockProxy } from "../model/unlock/UnlockProxy";
import { StoreProxy } from "../net/store/StoreProxy";
import { HomeRightLayout } from "./activity/HomeRightLayout";
import { HomeText } from "./HomeText";
import { TownScenery } from "./TownScenery";
import { WalkerHandler } from "./walk/WalkerHandler";

/** How far the town is scrolled at first. */
const SCROLL = 90;
/** y of the task bar with and without the phone's button above it. */
const TASK_Y = { phone: 160, alone: 117 };

/** The home town as the player sees it. */
export class HomeUI extends LayoutEUI {
    /**
     * The parts are only declared, since the base constructor supplies them. Without `declare`,
     * class fields could be reset to undefined once that constructor returns.
     */
    declare readonly btnBarrack: Button;
    declare readonly btnDepot: Button;
    declare readonly btnWanted: Button;
    declare readonly btnFuben: Button;
    declare readonly btnMansion: Button;
    declare readonly btnMarket: Button;
    declare readonly btnShop: Button;
    declare readonly btnTavern: Button;
    declare readonly btnDoor: Button;
    declare readonly btnUnion: Button;
    declare readonly btnPet: Button;
    declare readonly btnMake: Button;

    /**
     * `HomeTaskHandler` looks up the arrow's target by property name, "btnTask" and "btnUnlock"
     * among them. After a renaming, the arrow would simply not appear.
     */
    declare readonly btnTask: Box;
    declare readonly btnOption: Box;
    declare readonly btnMall: Box;
    declare readonly btnPhone: Box;
    declare readonly btnRank: Box;
    declare readonly btnUnlock: Box;
    declare readonly btnVip: Box;
    declare readonly btnPack: Box;
    declare readonly btnGrail: Box;
    declare readonly btnWork: Box;
    declare readonly btnHonor: Box;
    declare readonly btnConsult: Box;
    declare readonly btnChat: Box;
    declare readonly btnHell: Box;
    declare readonly btnWorld: Box;
    declare readonly btnDuel: Box;
    declare readonly btnBoss: Box;
    declare readonly btnSolo: Box;
    declare readonly btnHide: Image;
    declare readonly btnShow: Image;

    declare readonly scroller: Scroller;
    declare readonly groupMain: Box;
    declare readonly groupExtra: Box;
    declare readonly groupBtm: Box;
    declare readonly groupLeft: Box;
    declare readonly groupBattle: Box;
    declare readonly groupRight: Box;

    declare readonly txtLevel: Label;
    declare readonly txtName: Label;
    declare readonly txtTask: Label;
    declare readonly txtUnlock: Label;
    declare readonly txtRank: Label;
    declare readonly imgIcon: Image;
    declare readonly imgLockPack: Image;
    /** Behind the next feature's name. */
    declare readonly imgUnlock: Image;

    /**
     * Badges. `refreshDot` sets them all except the one of the task bar, which belongs to
     * `refreshTask`.
     */
    declare readonly imgDotDepot: Image;
    declare readonly imgDotTavern: Image;
    declare readonly imgDotMansion: Image;
    declare readonly imgDotMarket: Image;
    declare readonly imgDotWanted: Image;
    declare readonly imgDotUnion: Image;
    declare readonly imgDotPack: Image;
    declare readonly imgDotWork: Image;
    declare readonly imgDotHonor: Image;
    declare readonly imgDotConsult: Image;
    declare readonly imgDotMall: Image;
    declare readonly imgDotPhone: Image;
    declare readonly imgDotRank: Image;
    declare readonly imgDotVip: Image;
    declare readonly imgDotUnlock: Image;
    declare readonly imgDotTask: Image;

    /**
     * Both are created here and destroyed in `overRemoveStage`; `HomePanel` calls them directly
     * for walking and for the change of day.
     */
    readonly walker: WalkerHandler;
    readonly activities: HomeRightLayout;

    constructor() {
        // Has to come first, as everything below works on the parts of this scene.
        super("SCENE_HOME_UI", true);
        this.activities = new HomeRightLayout(this.groupRight);
        this.walker = new WalkerHandler(this);
        new TownScenery(this);
        this.initLockModule();
        this.txtLevel.text = `Lv${LordProxy.instance.vo.level.v}`;
        this.txtName.text = StoreProxy.instance.store.nickname;
        this.initBtnTouch(this.houses);
        this.initDisplayTouch([...this.sides, this.btnHide, this.btnShow]);
        this.showBobbing();
        this.scroller.on("change", this.holdTown, this);
    }

    /** On a wide stage there is less to scroll. */
    onEnter(): void {
        // With 40 units to scroll the town starts at 40, and with none at 0.
        this.scroller.scrollH = Math.min(SCROLL, this.scroller.maxH);
    }

    protected override resized(): void {
        super.resized();
        // Position 0 is taken for a town that has not been scrolled, so a stage that grows
        // narrower gets the usual start. The scroller may not exist yet when this is called.
        if (this.scroller?.scrollH === 0) this.onEnter();
    }

    /** Keeps the town from being dragged beyond its edges; on stages wider than the town it is centred. */
    private holdTown(): void {
        const { viewport, maxH, width } = this.scroller;
        const free = width - viewport!.width;
        // In a scroller 1290 wide, a town of 1200 is put at 45. A wider town is held between -maxH
        // and 0: with a `maxH` of 300, -350 becomes -300 and 20 becomes 0.
        viewport!.x = free > 0 ? free / 2 : Math.min(0, Math.max(viewport!.x, -maxH));
    }

    initilize(): void {
        this.walker.initilize();
        this.refreshDot();
        this.refreshTask();
        // Brings back the groups that the player may have hidden before.
        this.setUIVisible(true);
    }

    refreshDot(): void {
        const { instance: unlock } = UnlockProxy;
        const dots = DotChecker;
        // Goes first, because the badge of `btnUnlock` below depends on the visibility that is set
        // here.
        this.refreshForeshow();
        this.imgDotDepot.visible = dots.hasDepotDot;
        // The numbers 1 and 2 select the same lists of characters as in `initLockModule`: tavern
        // and market.
        this.imgDotTavern.visible = dots.hasNpcDot(1);
        this.imgDotMarket.visible = dots.hasNpcDot(2);
        // One badge stands for five checks, and a locked mansion shows none, whatever they return.
        this.imgDotMansion.visible =
            unlock.isOpen(Feature.MANSION) &&
            (dots.hasTalentDot || dots.hasEmployDot || dots.hasTaxDot || dots.hasProbeDot || dots.hasTroubleDot);
        this.imgDotWanted.visible = dots.hasWantedDot;
        this.imgDotUnion.visible = dots.hasUnionDot;
        this.imgDotPack.visible = dots.hasPackDot;
        this.imgDotWork.visible = dots.hasDailyDot;
        this.imgDotHonor.visible = dots.hasHonorDot;
        this.imgDotConsult.visible = unlock.isOpen(Feature.CONSULT) && (dots.hasCollectDot || ConsultProxy.instance.canGet);
        this.imgDotMall.visible = dots.hasGrowDot || dots.hasSubDot || dots.hasDaypayDot;
        this.imgDotPhone.visible = dots.hasPhoneDot;
        this.imgDotRank.visible = dots.hasRankDot;
        // `initLockModule` decided on this button's visibility when the scene was built, so a
        // hidden button gets no badge.
        this.imgDotVip.visible = this.btnVip.visible && dots.hasVipDot;
        this.imgDotUnlock.visible = this.btnUnlock.visible && unlock.canGet;
    }

    /** Shows the next feature that the tower unlocks. */
    private refreshForeshow(): void {
        const { instance: unlock } = UnlockProxy;
        const next = unlock.getNext();
        // Button and name depend on different things: when nothing is left to unlock but a present
        // is still unclaimed, the button stays without a name.
        this.btnUnlock.visible = !unlock.isAllGet;
        this.txtUnlock.visible = this.imgUnlock.visible = next !== null;
        if (next) this.txtUnlock.textFlow = Lang.load(HomeText.NEXT_FEATURE, Ink.accent, next.baseInfo.name);
    }

    refreshTask(): void {
        const { curTaskInfo: task, isEnd, isComplete } = TaskProxy.instance;
        this.btnTask.visible = !isEnd;
        // Icon and text keep their last values when there is no task to show.
        if (!task || isEnd) return;
        // The first reward gives the icon, so a task needs at least one.
        this.imgIcon.source = task.rewardArr[0].baseInfo.icon;
        this.txtTask.text = task.des;
        this.txtTask.textColor = isComplete ? Ink.good : Ink.plain;
        this.imgDotTask.visible = isComplete;
    }

    /** Shows the cooldown of the leaderboards. */
    showRest(rest: BaseTimer): void {
        this.txtRank.visible = rest.running;
        // Rounded up, so that a remaining 0.2 is shown as 1 and not as 0.
        if (rest.running) this.txtRank.text = String(Math.ceil(rest.leftTime));
    }

    /**
     * Exactly one of the two toggle buttons is visible at a time, and `btnShow` is outside the
     * list because it must remain when the rest is hidden.
     */
    setUIVisible(on: boolean): void {
        for (const part of [this.groupBtm, this.groupLeft, this.groupBattle, this.groupRight, this.btnHide]) part.visible = on;
        this.btnShow.visible = !on;
    }

    protected override onDown(part: Container): void {
        // The two toggles are handled here and go no further; other parts take the base class's
        // way.
        if (part === this.btnHide || part === this.btnShow) {
            SoundManager.audio.play("AUDIO_CONFIRM");
            this.setUIVisible(part === this.btnShow);
        } else super.onDown(part);
    }

    /**
     * The constructor sets up touches from this list and the next, so a new button has to be added
     * to one of them.
     */
    private get houses(): Button[] {
        return [
            ...[this.btnBarrack, this.btnDepot, this.btnWanted, this.btnFuben, this.btnMansion, this.btnMarket],
            ...[this.btnShop, this.btnTavern, this.btnDoor, this.btnUnion, this.btnPet, this.btnMake],
        ];
    }

    private get sides(): Box[] {
        return [
            ...[this.btnTask, this.btnOption, this.btnMall, this.btnPhone, this.btnRank, this.btnUnlock, this.btnVip, this.btnPack],
            ...[this.btnGrail, this.btnWork, this.btnHonor, this.btnConsult, this.btnChat],
            ...[this.btnHell, this.btnWorld, this.btnDuel, this.btnBoss, this.btnSolo],
        ];
    }

    /** Greys locked buttons; only runs when the scene is entered. */
    private initLockModule(): void {
        const isOpen = (id: Feature): boolean => UnlockProxy.instance.isOpen(id);
        const greyed: [Container, Feature][] = [
            [this.btnMansion, Feature.MANSION],
            [this.btnWanted, Feature.WANTED],
            [this.btnUnion, Feature.UNION],
            [this.btnPet, Feature.PETS],
            [this.btnShop, Feature.INGOT_SHOP],
            [this.btnPack, Feature.BATTLE_PACK],
        ];
        // Greyed buttons stay in view, unlike the ones in `hidden` below.
        for (const [button, id] of greyed) FilterUtils.gray(button, !isOpen(id));
        FilterUtils.gray(this.btnChat, !UnlockManager.isChatOpen());
        const { npc } = LordProxy.instance.vo;
        const shared: [Container, readonly { isOpen: boolean }[]][] = [
            [this.btnTavern, npc.getList(1)],
            [this.btnMarket, npc.getList(2)],
            [this.btnFuben, FubenProxy.instance.list],
        ];
        // These lead to several places, and one open place is enough to keep the colour. An empty
        // list counts as locked.
        for (const [button, inside] of shared) FilterUtils.gray(button, !inside.some(({ isOpen }) => isOpen));
        this.imgLockPack.visible = !isOpen(Feature.BATTLE_PACK);
        const hidden: [Container, Feature][] = [
            [this.btnMall, Feature.PAYMENT],
            [this.btnVip, Feature.PAYMENT],
            [this.btnPhone, Feature.PHONE],
            [this.btnRank, Feature.RANKS],
            [this.btnWorld, Feature.WORLD],
            [this.btnDuel, Feature.DUEL],
            [this.btnBoss, Feature.BOSS],
            [this.btnSolo, Feature.SOLO],
        ];
        for (const [button, id] of hidden) button.visible = isOpen(id);
        // Has to follow the loop, which settles whether the phone's button is there.
        this.btnTask.y = this.btnPhone.visible ? TASK_Y.phone : TASK_Y.alone;
    }

    private showBobbing(): void {
        const { btnMake } = this;
        btnMake.visible = MarkProxy.instance.isFinish(Counter.REALM_OPENED);
        // The resting height is read once, before the movement starts; the button then swings
        // between `y` and `y + 5`, two seconds for each round.
        const { y } = btnMake;
        Tween.get(btnMake, { loop: true })
            .to({ y: y + 5 }, 1000)
            .to({ y }, 1000);
    }

    protected override overRemoveStage(): void {
        this.walker.destroy();
        this.activities.destroy();
        // The bobbing loops without end, so it has to be stopped when the scene goes, or it would
        // keep moving a button that is no longer shown.
        Tween.removeTweens(this.btnMake);
    }
}
