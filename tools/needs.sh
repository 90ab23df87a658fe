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

# has FILE: whether a program or, with a name that ends in .so, a library is there.
has() {
  [[ $1 = *.so ]] || { command -v "$1" >/dev/null; return; }
  compgen -G "/usr/lib/$1*" >/dev/null || compgen -G "/usr/lib/*/$1*" >/dev/null || compgen -G "/usr/lib64/$1*" >/dev/null
}

# need FILE PACKAGE [FILE PACKAGE]…: installs the packages whose file can't be found.
need() {
  [ "$(uname)" = Linux ] || return 0
  local missing=()
  while [ $# -gt 0 ]; do
    has "$1" || missing+=("$2")
    shift 2
  done
  [ ${#missing[@]} -gt 0 ] || return 0
  command -v apt-get >/dev/null || { echo "Please install with your package manager: ${missing[*]}" >&2; return 0; }
  local apt=(env DEBIAN_FRONTEND=noninteractive apt-get -qq -o Acquire::Retries=5 -o DPkg::Lock::Timeout=300)
  [ "$(id -u)" = 0 ] || apt=(sudo "${apt[@]}")
  if has "${apt[0]}"; then
    echo "Installing ${missing[*]}"
    # One of many sources may be out of order: whether that matters, the installation says.
    "${apt[@]}" update </dev/null || true
  fi
  # The number in the name of the Unicode library changes with every release. Where no list of packages is, another one brings it.
  if [[ " ${missing[*]} " = *" libicu "* ]]; then
    local icu=$(apt-cache pkgnames libicu | grep -E '^libicu[0-9]+$' | sort -V | tail -1)
    missing=("${missing[@]/%libicu/${icu:-libicu-dev}}")
  fi
  has "${apt[0]}" && "${apt[@]}" install -y --no-install-recommends "${missing[@]}" </dev/null >/dev/null ||
    { echo "Some packages are missing. Whoever looks after this computer can install them, as root: apt-get install ${missing[*]}" >&2; exit 1; }
}
