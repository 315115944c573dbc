# What ./play, ./test and ./bench share: the .NET SDK, system libraries, a build without output.

export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

# Runs a command, and shows its output only when it fails, each line once.
quietly() {
  local log
  log=$(mktemp)
  if "$@" > "$log" 2>&1; then
    rm -f "$log"
  else
    awk '!seen[$0]++' "$log"
    rm -f "$log"
    return 1
  fi
}

# Tiered profiling never pays in a build this short.
build() {
  DOTNET_TieredPGO=0 DOTNET_TC_CallCountingDelayMs=1000 quietly dotnet build --nologo -v q "$@"
}

# Whether code or content is newer than a file.
changed_since() {
  [ ! -f "$1" ] || [ -n "$(find src authoring content tests/stages Directory.* -name obj -prune -o -name bin -prune -o -newer "$1" -print -quit)" ]
}

# Prints, for each "one|other", the first name that the system knows, else the last.
known_packages() {
  local package name
  for package in "$@"; do
    for name in ${package//|/ }; do
      apt-cache show "$name" > /dev/null 2>&1 && break
    done
    echo "$name"
  done | xargs
}

# Installs the system libraries that a purpose (play or test) needs, or prints the command that does.
setup() {
  command -v dotnet > /dev/null || { echo "Lanternline needs the .NET SDK 10: https://dotnet.microsoft.com/download"; return 1; }
  [ "$(uname)" = Linux ] || return 0
  local wanted installed missing=()
  wanted=$(awk -v purpose="$1" '/^#/ || !NF { next } /^\[/ { section = substr($0, 2, length($0) - 2); next }
    section == "play" || section == purpose' system-packages.txt)
  if ! command -v dpkg-query > /dev/null; then
    echo "Lanternline needs some system libraries. Debian calls them:" $(sed 's/|.*//' <<< "$wanted")
    return 0
  fi
  installed=$(dpkg-query -W -f='${Package} ${Status}\n' ${wanted//|/ } 2> /dev/null | sed -n 's/ .*ok installed$//p' || true)
  for package in $wanted; do
    [[ $'\n'$installed$'\n' =~ $'\n'($package)$'\n' ]] || missing+=("$package")
  done
  [ ${#missing[@]} -eq 0 ] && return 0
  local as_root=()
  if [ "$(id -u)" -ne 0 ]; then
    # A proxy may be needed, and nobody can answer questions. Not every sudo knows -E.
    local sudo=(sudo --preserve-env=DEBIAN_FRONTEND,http_proxy,https_proxy)
    if command -v sudo > /dev/null && "${sudo[@]}" -n true 2> /dev/null; then
      as_root=("${sudo[@]}")
    else
      # Without package lists nobody knows yet what the packages are called here.
      local command="sudo apt-get update"
      apt-cache show ${missing[*]//|/ } > /dev/null 2>&1 && command+="; sudo apt-get install $(known_packages "${missing[@]}")"
      echo "Some system libraries are missing. Type this, and start again:"
      echo "  $command"
      return 1
    fi
  fi
  echo "Installing system libraries: ${missing[*]##*|}"
  export DEBIAN_FRONTEND=noninteractive
  # It also fails when one of the system's sources is gone, which may not be needed.
  quietly "${as_root[@]}" apt-get update -qq || true
  quietly "${as_root[@]}" apt-get install -y -qq --no-install-recommends $(known_packages "${missing[@]}") \
    || { echo "The system libraries could not be installed."; return 1; }
}
