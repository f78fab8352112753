/*
 * Describes the cells of tasks, goals, timers and unlocks, one checker for each column. Kinds of
 * goals and ids of timers are tied to constants under src/config/ids through known, so table and
 * code have to change together. Columns that several goal tables share come from one object that
 * is spread into them.
 */
import { Countdown } from "../../../src/config/ids/Countdown";
import { DailyGoal, HonorGoal, SevenGoal, TaskGoal } from "../../../src/config/ids/Progress";
import { amount, blank, fields, flag, known, mainAttribute, number, numbers, quality, row, rowOr0, text, whole } from "../cells";
import type { AllColumns } from "../columns";

/** A battle counts the visits itself; nothing else reports this kind. */
const SECRET_ROOM = 406;

/**
 * Spread into seven, honor and wanted, so a change here reaches all three; task and daily spell
 * out their own columns.
 */
const goal = { id: whole(1), total: amount, reward: row("reward"), des: text(40) };

/**
 * The three numbers of a guide have negative lower bounds, as they may point either way. The kinds
 * of wanted are a plain range from 1 to 4, unlike the other goals with their constants.
 */
export const progress = {
    task: {
        id: whole(1),
        next_id: rowOr0("task"),
        func_type: known({ TaskGoal }),
        func_arg: blank(whole()),
        reward: row("reward"),
        des: text(30),
        guide: fields([text(), whole(-2000), whole(-2000), whole(-360)]),
        tip: blank(text(30)),
    },
    daily: { id: known({ DailyGoal }), func_type: blank(whole()), total: amount, score: amount, des: text(30) },
    daily_box: { id: whole(1), need: amount, reward: row("reward") },
    seven: { ...goal, func_type: known({ SevenGoal }) },
    honor: { ...goal, open: rowOr0("honor"), func_type: known({ HonorGoal }, SECRET_ROOM), func_arg: blank(numbers()), name: text(8) },
    collect: { id: whole(1), main: mainAttribute, amount, reward: row("reward") },
    wanted: {
        ...goal,
        func_type: whole(1, 4),
        func_arg: numbers(),
        weight: whole(),
        quality,
    },
    unlock: { id: whole(1), open: rowOr0("hell"), reward: rowOr0("reward"), cmd_list: blank(text()), name: text(8), des: text(40) },
    online: { id: whole(1), time: number(0.1), reward: row("reward") },
    mark: { id: whole(1), max: blank(whole()), daily: flag },
    time: { id: known({ Countdown }), max: whole(1), open: rowOr0("unlock"), loop: flag, offline: flag },
    lord_energy: { level: whole(1), energy: whole(1) },
} satisfies Partial<AllColumns>;
