import '../generated/core';
