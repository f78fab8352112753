/*
 * Opens the order panel on three made-up orders, each created a day and a minute after the one
 * before.
 */
import { IndentProcessPanel } from "./IndentProcessPanel";

const orders = [5, 1, 6].map((shopid, i) => ({
    order_id: `D8f02c61b7a94e3d5${i}`,
    shopid,
    create_time: `2026-05-1${i} 12:0${i}:00`,
}));

export default {
    INDENT_PROCESS_UI: () => {
        const panel = new IndentProcessPanel({ refreshCur: () => {} });
        panel.open(orders);
    },
};
