import { Rectangle } from "pixi.js";
import { ABattle } from "../battle/ABattle";
import { BattleManager } from "../battle/BattleManager";
import type { BattleParam } from "../battle/BattleParam";
import { BulletManager } from "../battle/bullet/BulletManager";
import { ConstRole } from "../battle/ConstRole";
import { RoleFactory } from "../battle/factory/RoleFactory";
import { CampManager } from "../battle/manager/CampManager";
import { HeroManager } from "../battle/manager/HeroManager";
import { LordManager } from "../battle/manager/LordManager";
import { ManaManager } from "../battle/manager/ManaManager";
import { PackManager } from "../battle/manager/PackManager";
import { ScrollManager } from "../battle/manager/ScrollManager";
import { SkillManager } from "../battle/manager/SkillManager";
import { SkillPutManager } from "../battle/manager/SkillPutManager";
import { SortManager } from "../battle/manager/SortManager";
import type { BaseRole } from "../battle/role/BaseRole";
import type { BattleHeroStatus } from "../battle/role/BattleHeroStatus";
import { SkillManaType } from "../battle/role/SkillManaType";
import { BattleChoosePanel } from "../battle/screen/BattleChoosePanel";
import { BattleFivePanel } from "../battle/screen/BattleFivePanel";
import type { BattleHeroGroup } from "../battle/screen/BattleHeroGroup";
import { BattleTitlePanel } from "../battle/screen/BattleTitlePanel";
import { LosePanel } from "../battle/screen/LosePanel";
import { WinNonePanel } from "../battle/screen/WinNonePanel";
import { WinRewardPanel } from "../battle/screen/WinRewardPanel";
import { CommonText } from "../config/CommonText";
import type { Role } from "../config/ids/Role";
import { row } from "../config/row";
import { Layers } from "../core/Layers";
import { AssetDict } from "../core/load/AssetDict";
import type { BasePanel } from "../core/panel/BasePanel";
import { SoundManager } from "../core/sound/SoundManager";
import type { FixTimer } from "../core/timer/FixTimer";
import { MathUtils } from "../core/utils/MathUtils";
import { TxtUtils } from "../core/utils/TxtUtils";
import { Image } from "../engine/Image";
import { Resources } from "../engine/Resources";
import { Stage } from "../engine/Stage";
import type { RewardVO } from "../model/good/RewardVO";
import type { HeroGameVO } from "../model/hero/HeroGameVO";
import { EffectManager } from "../ui/effects/EffectManager";

/** How many heroes have a skill button. */
const BUTTONS = 5;

/** What the battle modes beside the story missions share: their screen and heroes, and how they end. */
export abstract class AModeBattle<Data = unknown> extends ABattle<Data> {
    /** Texture of the field, for modes that always have the same. */
    protected static readonly ground: string;

    static async load(_param: BattleParam<never>): Promise<void> {
        await Resources.loadFiles(this.ground);
    }

    protected _title: BattleTitlePanel | null = null;
    /** The heroes' buttons. */
    protected _main: BattleFivePanel | null = null;
    protected _choose: BattleChoosePanel | null = null;
    protected _win: BasePanel | null = null;
    protected _lose: LosePanel | null = null;
    /** The player's heroes, in the order chosen. */
    protected readonly _friends: BaseRole[] = [];
    /** Heroes without a button use their skills by themselves, else never. */
    protected open_late_skill = true;
    private ground: Image | null = null;
    /** The seconds shown in the title. */
    private shownTime = -1;
    /** The stage's width for which the field is laid out. */
    private width = 0;

    /** Sets the area that units cannot leave; pets and summoned units patrol all of it. */
    protected setField(x: number, y: number, width: number, height: number): void {
        const field = BattleManager.instance;
        field.rect = new Rectangle(x, y, width, height);
        field.rect_near = field.rect_far = field.rect.clone();
        this.width = Layers.sw;
        Stage.on("resize", this.resized, this);
    }

    /** A field without scrolling is as wide as the stage, so positions are scaled when that is resized. */
    private resized(width: number): void {
        const stretch = width / this.width;
        this.width = width;
        if (ScrollManager.instance.isOpen) return;
        BattleManager.instance.stretch(stretch);
        for (const role of CampManager.instance.list) role.move.stretch(stretch);
        if (this.ground) this.ground.width = width;
    }

    /** Starts the managers that most modes need. */
    protected useStandard(): void {
        this.use(BulletManager.instance);
        this.use(CampManager.instance);
        this.use(HeroManager.instance);
        this.use(ManaManager.instance);
        this.use(LordManager.instance);
        this.use(PackManager.instance, true, true);
        this.use(SkillManager.instance);
        this.use(SkillPutManager.instance);
        this.use(SortManager.instance);
    }

    /** Shows a background that fills the stage. */
    protected showGround(key: string): void {
        const ground = new Image(key);
        ground.width = Layers.sw;
        ground.height = Layers.sh;
        this.ground = BattleManager.instance.layer.bg.addChild(ground);
    }

    /** Without `leave` there is no button to leave the battle. */
    protected showTitle(text: string, leave = true): void {
        this._title = new BattleTitlePanel(this);
        this._title.initilize(text);
        this._title.showButton(leave);
    }

    /** Shows the time left in place of the title. */
    protected showTime({ running, leftTime }: FixTimer): void {
        const left = Math.ceil(leftTime);
        if (BattleManager.isEnd || !running || left === this.shownTime) return;
        this.shownTime = left;
        this._title?.changeTitle(TxtUtils.convertTimeMS(left));
    }

    /** Opens the hero picker, which pauses the battle. */
    protected openChoose(amount: number, textID = CommonText.CHOOSE_FIGHTERS): void {
        this._choose ??= new BattleChoosePanel(this.chooseCallback, this, true);
        this._choose.initilize(HeroManager.instance.list, amount, textID);
    }

    protected chooseCallback(heroes: readonly BattleHeroStatus[]): void {
        this.callOut();
        const buttons = this.showBar();
        for (const { vo } of heroes) this.addFriend(vo, buttons);
        this.layoutEnemies();
        this._active = true;
    }

    /** Preloads the textures of these roles while the player chooses his heroes. */
    protected expectRoles(ids: readonly Role[]): void {
        for (const id of ids) AssetDict.getRoleFac(row("role", id).skinID);
    }

    /** Announces the start of the battle. */
    protected callOut(): void {
        EffectManager.addPopImage("IMG_WORD_KAIZHAN_png", Layers.hw, 0.4 * Layers.sh, Layers.popLayer);
        SoundManager.audio.play("AUDIO_READY_BATTLE");
    }

    /** Shows the bottom bar and returns its hero buttons. */
    protected showBar(): BattleHeroGroup {
        this._main ??= new BattleFivePanel();
        this._main.show();
        return this._main.heroGroup;
    }

    protected addFriend(hero: HeroGameVO, buttons: BattleHeroGroup): BaseRole {
        const [x, y] = this.placeFriend(this._friends.length);
        const role = RoleFactory.createHero(ConstRole.CAMP_FRIEND, hero, x, y);
        if (this._friends.push(role) <= BUTTONS) buttons.addHero(role);
        else if (this.open_late_skill) role.skill.setAuto(SkillManaType.SELF);
        return role;
    }

    /** Start position of a hero; by default random in the left quarter of the field. */
    protected placeFriend(_index: number): readonly [x: number, y: number] {
        const { rect } = BattleManager.instance;
        return [rect.x + MathUtils.randomIntWithMax(0, Math.floor(rect.width / 4)), MathUtils.randRectY(rect)];
    }

    /** Places the other side. */
    protected layoutEnemies(): void {}

    protected override overUpdate(): void {
        super.overUpdate();
        if (BattleManager.isEnd) return;
        if (this.isWon) this.setResult(true);
        else if (this.isLost) this.setResult(false);
        this._main?.update();
    }

    /** Checked before `isLost`: when both sides die in the same frame, the player wins. */
    protected get isWon(): boolean {
        return CampManager.instance.allEnemyDead;
    }

    protected get isLost(): boolean {
        return CampManager.instance.isAllDead(this._friends);
    }

    protected override handleFinish(): void {
        SkillPutManager.instance.stop();
        SoundManager.music.remove();
        this._main?.setVisible(false);
        this._title?.setVisible(false);
    }

    protected override confirmWin(): void {
        super.confirmWin();
        this.conclude();
    }

    /** Opens the victory window. */
    protected conclude(): void {
        this.showSpoils(this._dropArr);
    }

    protected showSpoils(rewards: readonly RewardVO[] | null): void {
        if (rewards) {
            const panel = new WinRewardPanel(this.handleWinQuit, this);
            this._win = panel;
            panel.initilize(rewards);
        } else {
            this._win = new WinNonePanel(this.handleWinQuit, this);
            this._win.show();
        }
    }

    protected override handleLose(): void {
        this.showDefeat();
    }

    abstract override handleQuit(): void;

    protected showDefeat(kind = 1): void {
        CampManager.instance.changeStatus(ConstRole.AI_IDLE, ConstRole.CAMP_FRIEND);
        CampManager.instance.changeStatus(ConstRole.AI_WIN, ConstRole.CAMP_ENEMY);
        this._lose = new LosePanel(this);
        this._lose.initilize(kind);
        SoundManager.audio.play("AUDIO_LOSE");
    }

    override destroy(): void {
        super.destroy();
        Stage.off("resize", this.resized, this);
        for (const panel of [this._title, this._main, this._choose, this._win, this._lose]) panel?.destroy();
        this._friends.length = 0;
    }
}
