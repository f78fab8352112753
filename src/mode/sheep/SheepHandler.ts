/*
 * Spawns sheep in waves for as long as the battle lasts. start sends the first group and arms the
 * timer, and each timeout arms it again, adds a group and sends one line of runners. The owner has
 * to call update for time to pass, and it also calls random_one to replace caught sheep.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { BattleVO } from "../../battle/vo/BattleVO";
import { Role } from "../../config/ids/Role";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { joinEnemy } from "../fuben/joinEnemy";
import { RoleSheep } from "./RoleSheep";

/**
 * Seconds until the first line; the later ones follow NEXT seconds apart, so at 10, 15, 20 and so
 * on.
 */
const FIRST = 10;
const NEXT = 5;
/** How many wander in at a time. */
const GROUP = 3;
/**
 * Health of a sheep that stays: it takes three hits, a runner only one.
 */
const WANDERER = 3;
const RUNNER = { speed: 200, health: 1 };

/** Sends the sheep: some that stay, and lines that run across the field. */
export class SheepHandler {
    private readonly timer = new FixTimer();
    /** How often the timer has ended; the lines grow with it. */
    private count = 0;

    start(): void {
        this.random_one(GROUP);
        this.timer.start(FIRST, this.onTimeout, this);
    }

    onTimeout(): void {
        // Raised before the line is made, so the first line already counts 1 and has 11 sheep as a
        // column or 16 as a row.
        this.count++;
        this.timer.start(NEXT, this.onTimeout, this);
        this.random_one(GROUP);
        if (MathUtils.randomIntWithMax(1, 2) === 1) this.createHorizontal();
        else this.createVertical();
    }

    update(): void {
        if (!BattleManager.isEnd) this.timer.update();
    }

    random_one(amount: number): void {
        const { rect } = BattleManager.instance;
        for (let i = 0; i < amount; i++)
            this.create(MathUtils.randRectX(rect), MathUtils.randRectY(rect), MathUtils.randomIntWithMax(100, 150), WANDERER);
        SoundManager.audio.play("SKILL_BING_FU");
    }

    /** A column of sheep that runs from one side to the other. */
    createHorizontal(): void {
        const { top, left, right, height } = BattleManager.instance.rect;
        // The limit is reached at the fifth timeout, with 5 + 10 = 15; the row reaches its 20 at
        // the same time.
        const amount = Math.min(15, this.count + 10);
        const [from, to] = MathUtils.checkOdds(50) ? [left, right] : [right, left];
        // Dividing by one more than the amount keeps the sheep off both edges. A height of 260 and
        // 11 sheep give floor(260 / 12) = 21, so they run at 21 to 231 below the top.
        const gap = Math.floor(height / (amount + 1));
        for (let i = 1; i <= amount; i++) this.run(from, top + gap * i, to, top + gap * i);
    }

    /** A row of sheep that runs down or up the field. */
    createVertical(): void {
        const { top, left, bottom, width } = BattleManager.instance.rect;
        const amount = Math.min(20, this.count + 15);
        const [from, to] = MathUtils.checkOdds(50) ? [top, bottom] : [bottom, top];
        const gap = Math.floor(width / (amount + 1));
        for (let i = 1; i <= amount; i++) this.run(left + gap * i, from, left + gap * i, to);
    }

    private run(x: number, y: number, toX: number, toY: number): void {
        this.create(x, y, RUNNER.speed, RUNNER.health).setFixPos(toX, toY);
    }

    create(x: number, y: number, speed: number, health: number): RoleSheep {
        const vo = new BattleVO(Role.SHEEP);
        vo.setHP(health);
        vo.baseSPD.setv(speed);
        vo.updateAll();
        const sheep = new RoleSheep(vo);
        joinEnemy(sheep, x, y);
        // Half of the sheep set off at once. For a runner this does not matter, as setFixPos gives
        // it a target and the patrol state right afterwards.
        if (MathUtils.checkOdds(50)) sheep.changeStatus(ConstRole.AI_PATROL);
        EffectManager.addMovieClip("SEQ_CAME_UP", x, y + 1, sheep.layer.obj);
        return sheep;
    }

    destroy(): void {
        this.timer.destroy();
    }
}
