# Sourced by what plays the game in its real window, on a virtual screen: looks at it and taps.

need Xvfb xvfb xdotool xdotool import imagemagick openbox openbox wmctrl wmctrl

home=$(mktemp -d)
screen=; helper=; game=
cleanup() {
  [ -z "$game" ] || kill -KILL "$game" 2>/dev/null || true
  for pid in $helper $screen; do kill "$pid" 2>/dev/null && wait "$pid" 2>/dev/null || true; done
  rm -rf "$home"
}
trap cleanup EXIT
fail() { echo "$1" >&2; grep -v '^a frame took' "$home/log" | tail -40 >&2; exit 1; }

Xvfb -displayfd 3 -screen 0 1280x1400x24 -nolisten tcp 3>"$home/display" >/dev/null 2>&1 & screen=$!
for _ in $(seq 600); do [ -s "$home/display" ] && break; sleep 0.1; done
export DISPLAY=:$(cat "$home/display") ALSOFT_DRIVERS=null
openbox >/dev/null 2>&1 & helper=$!

colours() { import -window "$window" -resize 25% "$home/$1.png" && identify -format %k "$home/$1.png"; }

# The kitchen below the chef, which an open card covers.
kitchen() { import -window "$window" -resize 25% -gravity South -crop 100%x25%+0+45 +repage "$home/$1.png"; }

has_changed() { # from 0 for the same picture to 1
  convert "$home/$1.png" "$home/$2.png" -metric RMSE -compare -format '%[distortion]' info: | awk '{ exit !($1 > 0.1) }'
}

# Waits until nothing has opened or faded for three seconds, however slow the machine is.
settle() {
  local calm=0
  kitchen before
  for _ in $(seq 100); do
    sleep 1
    kitchen after
    if has_changed before after; then calm=0; else calm=$((calm + 1)); fi
    [ $calm -lt 3 ] || return 0
    mv "$home/after.png" "$home/before.png"
  done
}

# tap X Y: in sixtieths of the window.
tap() { xdotool mousemove --window "$window" $((WIDTH * $1 / 60)) $((HEIGHT * $2 / 60)) mousedown 1 sleep 0.05 mouseup 1; }

# tap_and_see X Y FAULT: says the fault unless the kitchen looks different after the tap.
tap_and_see() {
  kitchen before
  tap "$1" "$2"
  for _ in $(seq 60); do
    kitchen after
    has_changed before after && return
    sleep 0.5
  done
  fail "$3"
}

# open_game COMMAND…: returns once the restaurant has come to rest.
open_game() {
  "$@" --unguided --timing >"$home/log" 2>&1 </dev/null & game=$!
  window=; seen=0
  for _ in $(seq 600); do
    window=$(xdotool search --onlyvisible --name '^Sizzlecrest$' 2>/dev/null | tail -1) && [ -n "$window" ] &&
      seen=$(colours start 2>/dev/null) && [ "$seen" -gt 500 ] && break
    kill -0 $game 2>/dev/null || fail "The game ended before it showed anything."
    sleep 0.5
  done
  [ -n "$window" ] || fail "There is no window."
  [ "${seen:-0}" -gt 500 ] || fail "The window stays empty: $seen colours."

  for _ in $(seq 240); do
    grep -q '^MainScene after' "$home/log" && break
    kill -0 $game 2>/dev/null || fail "The game ended before the restaurant was there."
    sleep 0.5
  done
  eval "$(xdotool getwindowgeometry --shell "$window")"
  settle
}

# A new game waits for the chef's first look, which the large button at the bottom keeps.
keep_first_look() {
  tap_and_see 36 57 "The first look can't be kept."
  settle
}

close_window() { wmctrl -i -c "$window"; }

# end_game COMMAND…: what is told to end has to save and end by itself, without a fault.
end_game() {
  "$@"
  for _ in $(seq 600); do kill -0 $game 2>/dev/null || break; sleep 0.1; done
  kill -0 $game 2>/dev/null && fail "The game does not end by itself."
  wait $game || fail "The game ended with code $?."
  game=
  ! grep -E 'Exception|^fault' "$home/log" || fail "A fault was logged."
}
