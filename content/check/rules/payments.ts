/*
 * Checks what the columns of the payment tables cannot show alone: labels that must be unique,
 * products that need a certain label, values for every VIP level and a server for every channel.
 * Each rule reads the book, reports through fault and is independent of the others.
 */
import type { Book } from "../Book";

export function activities({ tables, fault }: Book): void {
    // Every row that shares a label is reported, not just the later one.
    const labels = tables.activity_time.map(row => row.label);
    for (const row of tables.activity_time)
        if (labels.filter(label => label === row.label).length > 1) fault("activity_time", row, "label", "is not its own");
}

export function products({ tables, fault }: Book): void {
    const labelOf = new Map(tables.server_indent.map(row => [row.id, row.label]));
    for (const row of tables.activity_party)
        if (labelOf.get(row.id) !== 12) fault("activity_party", row, "id", "is no product of label 12");
    // Without this key in define there is nothing to compare; tunables in named.ts looks for
    // missing keys.
    for (const id of tables.define.find(row => row.key === "TIME_BOX_INDENT")?.value.split("&") ?? [])
        if (labelOf.get(Number(id)) !== 11) fault("define", null, "TIME_BOX_INDENT", `${id} is no product of label 11`);
    for (const row of tables.server_indent) {
        if (row.label === 4 && !row.reward) fault("server_indent", row, "reward", "a top-up shows what it gives");
        if ([5, 11].includes(row.label) && !row.param) fault("server_indent", row, "param", "is missing");
    }
}

export function vipValues({ tables, fault }: Book): void {
    // The highest id counts as the number of levels: with a top of 10, nine values are a fault and
    // eleven are not.
    const top = Math.max(0, ...tables.vip.map(row => row.id));
    for (const row of tables.vip_func)
        if (row.arg_list.split("&").length < top) fault("vip_func", row, "arg_list", `needs a value for each of ${top} levels`);
}

export function servers({ tables, fault }: Book): void {
    // The ids are split before the search, so channel 1 is not found in "11&12"; they are strings,
    // hence String.
    for (const channel of tables.channel)
        if (!tables.server.some(row => row.channel.split("&").includes(String(channel.id))))
            fault("channel", channel, "id", "no server is open to it");
}
