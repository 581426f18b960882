/** Sets what is inside of a component, by the names that code has for it: `m_window.m_c1=1`. */
import {
  Component,
  Controller,
  Label,
  List,
  PictureLoader,
  ProgressBar,
  TextField,
  Transition,
  type Widget,
} from "../../../src/toolkit/widgets";

type Member = Widget | Controller | Transition;

/** What stands between two names of a path may be left out. */
function find(component: Component, name: string): Member | null {
  const plain = name.replace(/^m_/, "");
  const own = component.controller(plain) ?? component.child(plain) ?? component.transition(plain);
  if (own) return own;
  for (const child of component.children) {
    const deeper = child instanceof Component && find(child, name);
    if (deeper) return deeper;
  }
  return null;
}

/**
 * A controller takes a page, a transition how often it plays (0 for ever), a list the number of its items, a bar its
 * value; texts, labels and loaders what they show. After a transition comes the label of a key: `m_hide.target=300,250`.
 */
export function setMember(component: Component, path: string, value: string) {
  let member: Member | null = component;
  for (const name of path.split(".")) {
    if (member instanceof Transition) return setKeys(member, name, value);
    member = member instanceof Component ? find(member, name) : null;
  }
  if (!member) throw new Error(`${component.name} has no ${path}`);
  if (member instanceof Controller) member.select(value);
  else if (member instanceof Transition) value === "stop" ? member.stop() : member.play(Number(value));
  else if (member instanceof List) member.count = Number(value);
  else if (member instanceof ProgressBar) member.value = Number(value);
  else if (member instanceof PictureLoader) member.url = value;
  else if (member instanceof TextField || member instanceof Label) member.wear({ text: value });
}

function setKeys(transition: Transition, label: string, value: string) {
  const [x, y] = value.split(",").map(Number);
  if (y !== undefined) transition.setValue(label, x, y);
  else transition.setValue(label, Number.isNaN(x) ? value : x);
}

/** Lists are empty and bars at nothing until code fills them: here all show something. */
export function fill(component: Component) {
  if (component instanceof List && component.itemUrl) fillList(component);
  if (component instanceof ProgressBar) component.value = 60;
  for (const child of component.children) if (child instanceof Component) fill(child);
}

/** As many items as have room, and some more where a finger can scroll. */
function fillList(list: List) {
  const hasRoom = () => {
    const { left, top, width, height } = list.children[list.count - 1].area;
    return left + width <= list.width && top + height <= list.height;
  };
  list.count = 1;
  while (hasRoom() && list.count < MOST) list.addItem();
  if (list.touchScroll) list.count += 2;
  else if (list.count > 1 && !hasRoom()) list.count--;
}
const MOST = 30;
