# Sourced by play, test and .ci/run: sees to what the machine lacks.

need_dotnet() {
  command -v dotnet >/dev/null || { echo "Sizzlecrest needs the .NET 10 SDK: https://dotnet.microsoft.com/download" >&2; exit 1; }
  export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
}

# build [build|publish OPTIONS]: says nothing more unless it fails.
build() {
  local log
  echo "Building"
  log=$(dotnet "${@:-build}" -v q -nologo </dev/null 2>&1) || { echo "$log" >&2; echo "The build failed." >&2; exit 1; }
}

# need FILE PACKAGE [FILE PACKAGE]…: installs the packages whose file (a library's name or a program) can't be found.
need() {
  [ "$(uname)" = Linux ] || return 0
  local missing=()
  while [ $# -gt 0 ]; do
    command -v "$1" >/dev/null || compgen -G "/usr/lib/$1*" >/dev/null || compgen -G "/usr/lib/*/$1*" >/dev/null ||
      compgen -G "/usr/lib64/$1*" >/dev/null || missing+=("$2")
    shift 2
  done
  [ ${#missing[@]} -gt 0 ] || return 0
  command -v apt-get >/dev/null || { echo "Please install with your package manager: ${missing[*]}" >&2; return 0; }
  local root=()
  [ "$(id -u)" = 0 ] || root=(sudo)
  echo "Installing ${missing[*]}"
  "${root[@]}" apt-get update -qq </dev/null
  # The number in the name of the Unicode library changes with every release.
  [[ " ${missing[*]} " != *" libicu "* ]] || missing=("${missing[@]/%libicu/$(apt-cache pkgnames libicu | grep -E '^libicu[0-9]+$' | sort -V | tail -1)}")
  "${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" </dev/null >/dev/null ||
    { echo "These could not be installed: ${missing[*]}" >&2; exit 1; }
}
