/** Sets members of a component by the names that code has for them: `m_window.m_c1=1`. */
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

/** Also finds members of nested components, so a path may leave out names in between. */
function findMember(component: Component, name: string): Member | null {
  const plain = name.replace(/^m_/, "");
  const own = component.controller(plain) ?? component.child(plain) ?? component.transition(plain);
  if (own) return own;
  for (const child of component.children) {
    const deeper = child instanceof Component && findMember(child, name);
    if (deeper) return deeper;
  }
  return null;
}

/**
 * The value is the page of a controller, the number of times that a transition plays (0 for ever), the number of a list's
 * items, the value of a progress bar, or the text or picture to show. A path can also name a keyframe of a transition by its
 * label: `m_hide.target=300,250`.
 */
export function setMember(component: Component, path: string, value: string) {
  let member: Member | null = component;
  for (const name of path.split(".")) {
    if (member instanceof Transition) return setKeys(member, name, value);
    member = member instanceof Component ? findMember(member, name) : null;
  }
  if (!member) throw new Error(`${component.name} has no ${path}`);
  if (member instanceof Controller) member.select(value);
  else if (member instanceof Transition) value === "stop" ? member.stop() : member.play(Number(value));
  else if (member instanceof List) member.count = Number(value);
  else if (member instanceof ProgressBar) member.value = Number(value);
  else if (member instanceof PictureLoader) member.url = value;
  else if (member instanceof TextField || member instanceof Label) member.applyLook({ text: value });
}

function setKeys(transition: Transition, label: string, value: string) {
  const [x, y] = value.split(",").map(Number);
  if (y !== undefined) transition.setValue(label, x, y);
  else transition.setValue(label, Number.isNaN(x) ? value : x);
}

/** Gives lists some items and progress bars a value, as the code of a screen would. */
export function fillWithSamples(component: Component) {
  if (component instanceof List && component.itemUrl) fillList(component);
  if (component instanceof ProgressBar) component.value = 60;
  for (const child of component.children) if (child instanceof Component) fillWithSamples(child);
}

/** Adds as many items as have room, and two more if the list can scroll. */
function fillList(list: List) {
  const hasRoom = () => {
    const { left, top, width, height } = list.children[list.count - 1].area;
    return left + width <= list.width && top + height <= list.height;
  };
  list.count = 1;
  while (hasRoom() && list.count < MAX_ITEMS) list.addItem();
  if (list.touchScroll) list.count += 2;
  else if (list.count > 1 && !hasRoom()) list.count--;
}
const MAX_ITEMS = 30;
